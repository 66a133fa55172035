import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import type { Lead } from '../Lead';
import { LeadType } from '../leadCodes';
import { FilterCategory, type LeadFilters, LeadTypeFilter, PlatformFilter } from './leadFilters';

// Whether an enquiry that just came in belongs into the list as it is filtered or searched now.

export const matchesLeadTypeFilter = (lead: Lead, values: readonly string[]) => {
  const status = lead.listingDetails?.statusCode;
  if (!status) return false;
  const isActive = status === ListingStatusCodes.Active;
  return values.includes(isActive ? LeadTypeFilter.Active : LeadTypeFilter.Inactive);
};

type Matcher = (lead: Lead, codes: string[], filters: LeadFilters) => boolean;

const isProfileLead = (lead: Lead) => lead.leadType === LeadType.AgentProfile;
const holds = (codes: string[], code?: string | null) =>
  Boolean(code) && codes.includes(code ?? '');

/** Each is asked only when its category restricts the list; the values come split into codes. */
const matchers: Record<FilterCategory, Matcher> = {
  status: (lead, codes) => codes.includes('READ') || !lead.isRead,
  // Both together let everybody in, also those whose role is not known.
  role: (lead, codes) => codes.length > 1 || holds(codes, lead.leadInsights?.role),
  'lead-quality': (lead, codes) => holds(codes, lead.leadInsights?.leadQuality),
  'lead-type': (lead, codes, { leadIntent }) =>
    matchesLeadTypeFilter(lead, codes) ||
    // Whoever asks for an intent asks for the profile leads as well, which alone have one.
    (isProfileLead(lead) && (codes.includes(LeadTypeFilter.Profile) || leadIntent.length > 0)),
  leadIntent: (lead, codes, filters) =>
    isProfileLead(lead)
      ? holds(codes, lead.reasonForContact)
      : filters[FilterCategory.LeadType].length > 0,
  'interested-via': (lead, codes) => holds(codes, lead.lastInterestShownVia ?? lead.source),
  platform: (lead, codes) =>
    codes.includes(PlatformFilter.CobrokeTrendwell) && lead.isCoBrokeLead === true,
  labels: (lead, codes) => lead.labels?.some((label) => codes.includes(label.labelId)) ?? false,
};

export const checkIfLeadMatchesFilter = (lead: Lead, filters: LeadFilters) =>
  Object.values(FilterCategory).every((category) => {
    const codes = filters[category].flatMap((value) => value.split(','));
    return codes.length === 0 || matchers[category](lead, codes, filters);
  });

const plain = (text: string) => text.trim().toLowerCase();

/** Finds the text anywhere in the enquirer's names and addresses, phone numbers by their digits. */
export const checkIfLeadMatchesEnquirerSearch = (lead: Lead, searchText: string) => {
  const { consumerName, consumerEmail, consumerMobile, whatsappUsername } = lead;
  const texts = [consumerName, consumerEmail, whatsappUsername];
  const digits = /^[\d\s()+.-]+$/.test(searchText) ? searchText.replace(/\D/g, '') : '';
  return (
    texts.some((text) => text && plain(text).includes(plain(searchText))) ||
    (digits !== '' && (consumerMobile ?? '').replace(/\D/g, '').includes(digits))
  );
};

export const checkIfLeadMatchesListingSearch = (lead: Lead, searchText: string) =>
  String(lead.listingId ?? '') === searchText.trim() ||
  plain(lead.listingDetails?.localizedTitle ?? '').includes(plain(searchText));
