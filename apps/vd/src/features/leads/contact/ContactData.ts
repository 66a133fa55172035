import type { Lead } from '../model';

/** What the contact buttons need to know of a lead. */
export type ContactData = Pick<Lead, 'leadId' | 'leadType'> &
  Partial<Lead> & {
    /** The service knows now that the agent has contacted the enquirer. */
    onContacted?: () => void;
  };
