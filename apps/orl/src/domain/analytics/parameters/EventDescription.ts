import type { Enquirer, LeadDetailsRecord } from '@orl/domain/lead/Lead';
import type { Listing } from './Listing';
import type { LeadFilterSearch } from './leadFilterSearchObject';
import type { ListingSearch } from './searchObject';

/** What a screen knows of a step of the agent. */
export interface EventDescription {
  eventCategory?: string;
  eventAction?: string;
  eventLabel?: string;
  eventSource?: string;
  listing?: Listing | null;
  /** Of the lead that the listing has brought. */
  leadQuality?: string | null;
  search?: ListingSearch;
  leadFilterSearch?: LeadFilterSearch;
  /** These two name their parameters themselves. */
  credit?: Record<string, unknown>;
  creditReporting?: Record<string, unknown>;
  enquirer?: Enquirer | null;
  leadDetails?: LeadDetailsRecord | null;
}
