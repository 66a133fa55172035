import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import type { Auth } from '@vd/domain/session/Auth';
import type { LeadFilters } from '../filters/leadFilters';
import {
  FilterCategory,
  INITIAL_FILTER_DATA,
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
import { LeadManagementClient } from './LeadManagementClient';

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
export abstract class LeadChoices {
  filters: LeadFilters = INITIAL_FILTER_DATA;
  totalFilterCount = 0;
  searchOptions = initialSearchOptions;
  paginationInfo = initialPagination;

  protected readonly client: LeadManagementClient;

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features,
  ) {
    this.client = new LeadManagementClient(authStore, appStateStore);
  }

  /** The chosen values of a category with commas between them; nothing when none is chosen. */
  getFilterValue(key: FilterCategory) {
    return this.filters[key].join() || undefined;
  }

  getFilterParams() {
    const isCoBroke =
      this.getFilterValue(FilterCategory.Platform) === PlatformFilter.CobrokeTrendwell;
    return {
      quality: this.getFilterValue(FilterCategory.LeadQuality),
      source: this.getFilterValue(FilterCategory.InterestedVia),
      type: this.getFilterValue(FilterCategory.LeadType),
      role: this.getFilterValue(FilterCategory.Role),
      leadIntent: this.getFilterValue(FilterCategory.LeadIntent),
      status: this.getFilterValue(FilterCategory.Status),
      isCoBrokeLead: isCoBroke || undefined,
      labels: this.getFilterValue(FilterCategory.Labels),
    };
  }

  /** The query of the next page. */
  getLeadsCriteriaParams() {
    const { selectedListing, selectedEnquirer } = this.searchOptions;
    const filters = this.getFilterParams();
    const isEveryRole = Object.values(LeadRoleFilter).every((role) =>
      this.filters.role.includes(role),
    );
    // Only enquiries through the agent's profile have an intent.
    const type = filters.leadIntent
      ? [filters.type, LeadTypeFilter.Profile].filter(Boolean).join()
      : filters.type;
    return {
      ...this.client.agent,
      page: this.paginationInfo.page,
      // An empty value would fit nobody.
      consumerUmstid: selectedEnquirer?.consumerUmstid || undefined,
      listingId: selectedListing?.listingId,
      consumerMobileHash: selectedEnquirer?.consumerMobileHash || undefined,
      whatsappUsername: selectedEnquirer?.whatsappUsername || undefined,
      updatedBefore: this.paginationInfo.updatedBefore || undefined,
      pageSize: DEFAULT_PAGE_SIZE,
      ...filters,
      type,
      role: isEveryRole ? undefined : filters.role,
    };
  }

  resetFilters() {
    this.filters = INITIAL_FILTER_DATA;
    this.totalFilterCount = 0;
  }

  /** Whether a lead that has just come in is one of those that the agent asks to see. */
  protected isAskedFor(lead: Lead) {
    const { selectedListing, selectedEnquirer } = this.searchOptions;
    const { consumerEmail, consumerMobile, whatsappUsername, consumerName } =
      selectedEnquirer ?? {};
    const contact = consumerEmail || consumerMobile || whatsappUsername || consumerName;
    return (
      checkIfLeadMatchesFilter(lead, this.filters) &&
      (!selectedListing || checkIfLeadMatchesListingSearch(lead, `${selectedListing.listingId}`)) &&
      (!contact || checkIfLeadMatchesEnquirerSearch(lead, contact))
    );
  }
}
