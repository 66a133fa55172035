import { EDIT_LISTING } from './routes';

interface Navigator {
  setParams(params: object): void;
}

/** Stacks that have something to say before they are left. The listing editor is here while it is open. */
export const navigators: Partial<Record<string, Navigator>> = {};

/** Asks the open listing editor to close. When the agent would rather stay, `onDismiss` is never called. */
export const dismissListingCreationStack = (onDismiss: () => void) =>
  navigators[EDIT_LISTING]?.setParams({ onForceDismiss: () => onDismiss() });
