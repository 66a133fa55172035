import { containerAtom } from './containerAtom';
import { ownedAtom } from './ownedAtom';

/** Keeps a value for one agent, such as a draft. The next agent finds the initial value. */
export const agentAtom = <T>(initialValue: T) => ownedAtom(containerAtom, initialValue);
