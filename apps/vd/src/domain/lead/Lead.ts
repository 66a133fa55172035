import type { CardListing } from '@vd/domain/listing/facts/CardListing';
import type { EnquirerSharedPreferences } from './EnquirerSharedPreferences';
import type {
  LeadInsightsRole,
  LeadIntent,
  LeadQuality,
  LeadSourceAction,
  LeadType,
} from './leadCodes';
import type { EnquirerInsights } from './texts/enquirerInsights';

export interface LeadLabel {
  labelId: string;
  name: string;
  type: 'primary' | 'secondary';
  backgroundColor: 'red' | 'green' | 'orange' | 'grey';
}

/** What is known of an enquirer; any of it may be missing. */
export interface Enquirer {
  consumerName?: string | null;
  consumerEmail?: string | null;
  consumerMobile?: string | null;
  whatsappUsername?: string | null;
}

/** One time that somebody has enquired, and how. */
export interface InterestShown {
  contactDate: string;
  contactSource: LeadSourceAction;
}

/** What the service tells of the listing; of one that is gone, nothing. */
interface EnquiredListing
  extends Pick<CardListing, 'typeText' | 'price' | 'property' | 'location' | 'sizes' | 'media'> {
  statusCode?: string;
  typeCode?: 'SALE' | 'RENT';
  localizedTitle?: string;
}

/** An enquiry, as the service sends it in lists, in its detail and in events. */
export interface Lead extends Enquirer {
  leadId: string;
  leadType: LeadType;
  listingId?: number;
  /** Only enquiries through the agent's profile name a reason. */
  reasonForContact?: LeadIntent | null;
  source?: string;
  createdOn?: string;
  /** Orders the list and marks where its next page begins. */
  updatedOn?: string;
  isRead: boolean;
  isContacted: boolean;
  labels?: LeadLabel[];
  consumerUmstid?: string;
  consumerMobileHash?: string;
  enquirerType?: string;
  quality?: string;
  lastInterestShown?: string;
  lastInterestShownVia?: LeadSourceAction;
  isCoBrokeLead?: boolean;
  isCrossListingActive?: boolean;
  marketplace?: string;
  listingDetails?: EnquiredListing;
  leadInsights?: EnquirerInsights & {
    leadQuality?: LeadQuality;
    role?: LeadInsightsRole;
    /** The newest first. */
    interestHistory?: InterestShown[];
  };
  consumerSharedPreferences?: EnquirerSharedPreferences;
}
