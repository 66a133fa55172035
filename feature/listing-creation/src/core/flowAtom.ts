import { agentAtom, ownedAtom } from '@core/usecase';

/** Another object for each opening of the wizard. */
export const openingAtom = agentAtom<object>({});

/** Keeps a value until the wizard is opened again, or by another agent. */
export const flowAtom = <T>(initialValue: T) => ownedAtom(openingAtom, initialValue);
