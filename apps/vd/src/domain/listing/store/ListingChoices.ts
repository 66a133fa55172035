import { Config } from '@core/env';
import { ListingStatusCodes, type ListingTypeCode } from '@vd/base/constants/listingCodes';
import { validations } from '@vd/base/utilities/validation/validations';
import type { AppState } from '@vd/domain/AppState';
import type { BalanceCredit } from '@vd/domain/account/BalanceCredit';
import type { Features } from '@vd/domain/features/Features';
import type { Netinfo } from '@vd/domain/network/Netinfo';
import type { Auth } from '@vd/domain/session/Auth';
import { chooseListingStatus } from '../filters/chooseListingStatus';
import { countChosen } from '../filters/chosenOptions';
import { getFreshFilters } from '../filters/defaultFilters';
import { filterSelectionParams } from '../filters/filterSelectionParams';
import type { ListingFilter } from '../filters/ListingFilter';
import { chooseListingType, getListingTypeCode } from '../filters/listingTypeFilter';
import { readListingQuery } from '../filters/readListingQuery';
import type { ListingSort } from '../SortParam';
import { SortOrder, SortParam } from '../SortParam';
import { IssueType, type ListingIssues } from './ListingIssues';
import { ListingRequests } from './ListingRequests';

/** Names and values of a query. */
export type Params = Record<string, unknown>;

export const pageSize = 20;
export const pagesOf = (amount: number) => Math.ceil(amount / pageSize);
export const defaultParams: Params = { limit: pageSize };

/** Where the loading of the list stands. */
export const initialFetchInfo = {
  loading: false,
  loaded: false,
  searching: false,
  hasMoreData: false,
  /** The agent has chosen something else to see. */
  isFreshRefresh: false,
  /** What is shown has changed elsewhere: the next load reads it again. */
  isUpdate: false,
  /** The next page to ask for. */
  page: 1,
  error: null as unknown,
  /** Without the advert. */
  displayedAmount: 0,
};

/** What the agent asks to see: a status, filters, an order, or a search. */
export abstract class ListingChoices {
  filters: ListingFilter[];
  displayedListingsCode: string = ListingStatusCodes.Active;
  /** What the status, the listing type and links ask for beside the filters. */
  fetchParams = defaultParams;
  /** Null for the usual order. */
  sortParam: ListingSort | null = null;
  searchText = '';
  isSearchVisible = false;
  isSearchFinishedLoading = false;
  fetchInfo = { ...initialFetchInfo };
  protected readonly requests: ListingRequests;

  constructor(
    protected readonly authStore: Auth,
    protected readonly featuresStore: Features,
    protected readonly appStateStore: AppState,
    protected readonly netinfoStore: Netinfo,
    protected readonly balanceCreditStore: BalanceCredit,
    protected readonly updateListingOptions: () => void,
    protected readonly listingIssues: ListingIssues,
  ) {
    this.filters = getFreshFilters(featuresStore.data);
    this.requests = new ListingRequests(authStore, appStateStore);
  }

  get isSearchingProperty() {
    return this.searchText !== '';
  }

  get currentListingTypeFilterCode() {
    return getListingTypeCode(this.filters);
  }

  /** Whether filters hide listings of the status that is shown. */
  get isFiltersEnabled() {
    return this.getFilterCounter !== '';
  }

  /**
   * How many options are chosen, besides the status; empty when none is. The listings that a link
   * names count as one.
   */
  get getFilterCounter() {
    return `${countChosen(this.filters) + Number(this.isNarrowedByLink) || ''}`;
  }

  /** A link has asked for certain listings alone. */
  get isNarrowedByLink() {
    return ['listingId', 'listing_id[]', 'products'].some((name) => name in this.fetchParams);
  }

  changeFilters() {
    this.filters = chooseListingStatus(this.filters, this.displayedListingsCode);
  }

  updateListingTypeFilter(type: ListingTypeCode) {
    this.filters = chooseListingType(this.filters, type);
  }

  /** A link shows all that it names, whatever the agent was looking at. */
  handleDeepLinkingQuery(query: Parameters<typeof readListingQuery>[0] = {}) {
    const { filters, statusCode, params } = readListingQuery(query, this.featuresStore.data);
    this.searchText = '';
    this.isSearchVisible = false;
    this.listingIssues.resetListingIssuesFilter();
    this.filters = filters;
    this.displayedListingsCode = statusCode;
    this.sortParam = null;
    // The service takes a list as one text.
    const texts = Object.entries(params).map(([name, value]) => [name, String(value)]);
    this.fetchParams = {
      ...defaultParams,
      status_code: statusCode,
      ...Object.fromEntries(texts),
    };
  }

  getCommonListingParams(): Params {
    return { region: Config.COUNTRY, locale: this.appStateStore.locale };
  }

  getSortOrder({ order = SortOrder.Descending }: ListingSort) {
    return order;
  }

  /** The query of the next page. */
  getListingParams(): Params {
    const { fetchInfo, fetchParams, sortParam } = this;
    return {
      ...this.getCommonListingParams(),
      // A link may show a status that the filters do not offer.
      status_code: this.displayedListingsCode,
      ...(this.isSearchingProperty ? { ...this.searchParams, ...defaultParams } : fetchParams),
      page: fetchInfo.page,
      order: sortParam ? this.getSortOrder(sortParam) : SortOrder.Descending,
      sort: sortParam?.sortOption ?? this.usualSort,
      ...filterSelectionParams(this.filters),
    };
  }

  protected get nextQuestion(): Params {
    const hasIssues = this.listingIssues.appliedFilterName === IssueType.Nla;
    return { ...this.getListingParams(), ...(hasIssues && { hasFeedbackPrompts: true }) };
  }

  private get searchParams() {
    const { searchText } = this;
    const id = validations.number(searchText) ? Number.parseInt(searchText, 10) : Number.NaN;
    return Number.isNaN(id) ? { property_name_or_title: searchText } : { listing_id_prefix: id };
  }

  private get usualSort() {
    const status = this.fetchParams.status_code ?? this.displayedListingsCode;
    return status === ListingStatusCodes.Draft ? SortParam.UpdatedDate : SortParam.StartDate;
  }
}
