import type { LeadFilters } from '../filters/leadFilters';
import {
  FilterCategory,
  LeadRoleFilter,
  LeadTypeFilter,
  PlatformFilter,
} from '../filters/leadFilters';
import {
  checkIfLeadMatchesEnquirerSearch,
  checkIfLeadMatchesFilter,
  checkIfLeadMatchesListingSearch,
} from '../filters/leadMatching';
import type { Enquirer, Lead } from '../Lead';
import { MatchType } from '../leadCodes';
import { DEFAULT_PAGE_SIZE } from '../PaginationInfo';

/** A listing or an enquirer that the search has found. */
export interface Suggestion extends Enquirer {
  listingId?: number | string;
  localizedTitle?: string;
  address?: string;
  statusCode?: string;
  consumerUmstid?: string;
  consumerMobileHash?: string;
}

/** What the agent looks for, and whose leads the list shows because of it. */
export interface LeadSearchOptions {
  matchType: MatchType;
  /** 0 for listings, 1 for enquirers. */
  tabIndex: number;
  /** How many leads the list has in all. */
  count: number;
  /** Empty while nothing is selected. */
  selectedTitle: string;
  selectedListing: Suggestion | null;
  selectedEnquirer: Suggestion | null;
}

export interface ListPagination {
  page: number;
  limit: number;
  totalRecords?: number;
  totalPages?: number;
  hasNext?: boolean;
  /** Where the next page begins: the date of the last lead. Without it, the first page is next. */
  updatedBefore?: string;
}

export const initialPagination: ListPagination = { page: 1, limit: DEFAULT_PAGE_SIZE };

export const nothingSelected = {
  selectedTitle: '',
  selectedListing: null,
  selectedEnquirer: null,
};

export const initialSearchOptions: LeadSearchOptions = {
  matchType: MatchType.Listing,
  tabIndex: 0,
  count: 0,
  ...nothingSelected,
};

/** What the agent asks to see: filters, and the leads of one listing or enquirer. */
interface LeadChoices {
  filters: LeadFilters;
  searchOptions: LeadSearchOptions;
}

/** The chosen values of a category with commas between them; nothing when none is chosen. */
export const filterValue = (filters: LeadFilters, key: FilterCategory) =>
  filters[key].join() || undefined;

export const filterParams = (filters: LeadFilters) => {
  const isCoBroke =
    filterValue(filters, FilterCategory.Platform) === PlatformFilter.CobrokeTrendwell;
  return {
    quality: filterValue(filters, FilterCategory.LeadQuality),
    source: filterValue(filters, FilterCategory.InterestedVia),
    type: filterValue(filters, FilterCategory.LeadType),
    role: filterValue(filters, FilterCategory.Role),
    leadIntent: filterValue(filters, FilterCategory.LeadIntent),
    status: filterValue(filters, FilterCategory.Status),
    isCoBrokeLead: isCoBroke || undefined,
    labels: filterValue(filters, FilterCategory.Labels),
  };
};

/** What a page of the list is asked for with. */
export const leadQuery = (
  { filters, searchOptions }: LeadChoices,
  { page, updatedBefore }: ListPagination,
) => {
  const { selectedListing, selectedEnquirer } = searchOptions;
  const params = filterParams(filters);
  const isEveryRole = Object.values(LeadRoleFilter).every((role) => filters.role.includes(role));
  // Only enquiries through the agent's profile have an intent.
  const type = params.leadIntent
    ? [params.type, LeadTypeFilter.Profile].filter(Boolean).join()
    : params.type;
  return {
    page,
    // An empty value would fit nobody.
    consumerUmstid: selectedEnquirer?.consumerUmstid || undefined,
    listingId: selectedListing?.listingId,
    consumerMobileHash: selectedEnquirer?.consumerMobileHash || undefined,
    whatsappUsername: selectedEnquirer?.whatsappUsername || undefined,
    updatedBefore: updatedBefore || undefined,
    pageSize: DEFAULT_PAGE_SIZE,
    ...params,
    type,
    role: isEveryRole ? undefined : params.role,
  };
};

/** Whether a lead that has just come in is one of those that the agent asks to see. */
export const isAskedFor = (lead: Lead, { filters, searchOptions }: LeadChoices) => {
  const { selectedListing, selectedEnquirer } = searchOptions;
  const { consumerEmail, consumerMobile, whatsappUsername, consumerName } = selectedEnquirer ?? {};
  const contact = consumerEmail || consumerMobile || whatsappUsername || consumerName;
  return (
    checkIfLeadMatchesFilter(lead, filters) &&
    (!selectedListing || checkIfLeadMatchesListingSearch(lead, `${selectedListing.listingId}`)) &&
    (!contact || checkIfLeadMatchesEnquirerSearch(lead, contact))
  );
};
