import type { InputAccessoryViewProps } from '@vd/kit/InputAccessoryViewProps';

/** Only the keyboard of iOS has no key of its own for this. */
export const InputAccessoryView = (_: InputAccessoryViewProps) => null;
