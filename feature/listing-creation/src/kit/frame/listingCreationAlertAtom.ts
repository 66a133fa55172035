import type { AlertProps } from '@tessel/alert';
import { flowAtom } from '../../base/flowAtom';
import type { Screen } from '../../base/Screen';

export interface ListingCreationAlert {
  isVisible: boolean;
  description: string;
  /** The step that the message is about. */
  step?: Screen;
  title?: string;
  color?: Extract<AlertProps['color'], 'red' | 'orange'>;
}

export const hiddenAlert: ListingCreationAlert = { isVisible: false, description: '' };

/** The one message that the wizard lays over the current step. */
export const listingCreationAlertAtom = flowAtom(hiddenAlert);

/** Why the last save failed, until the agent has been told. */
export const saveListingErrorAtom = flowAtom<string | null>(null);
