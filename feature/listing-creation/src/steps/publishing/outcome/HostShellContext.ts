import { createContext } from 'react';
import type { AlertData } from '../../../kit/alertAtoms';

/** What a host shell does for the wizard when the wizard has gone. */
export interface HostShell {
  /** Has a listing that was just posted stand among those to which the wizard leads back. */
  showPosted?(): void;
  /** `until`: a question that lies over the page goes then, unanswered. */
  showAlert(alert: AlertData, until?: Promise<void>): void;
  /** Asks the agent what could have gone better with a listing. */
  openFeedbackForm(listingId: string): void;
}

export const HostShellContext = createContext<HostShell | undefined>(undefined);
