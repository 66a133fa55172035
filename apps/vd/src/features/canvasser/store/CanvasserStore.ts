import { Config } from '@core/env';
import { AgentScope, Newest } from '@core/lifecycle';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { agentInsightsUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { perform } from '@vd/domain/requests/perform';
import { makeAutoObservable, observableRef } from 'mobx';
import type { CanvasserFilterValues } from './CanvasserFilterValues';
import { initialFilters } from './initialFilters';
import type { ProspectRow } from './ProspectRow';
import { buildApiFilters } from './prospectFilters';
import { SortOption, sorts } from './sorts';
import { buildSearchParams, type CanvasserSuggestion, transformApiResponse } from './suggestions';

/** The formats of an address file, which are the endings of its name too. */
export const DownloadAddress = { Pdf: 'pdf', Excel: 'csv' } as const;
export type DownloadAddress = ValueOf<typeof DownloadAddress>;

export interface FetchInfo {
  isLoading: boolean;
  /** A further page is on its way. */
  loadingMore: boolean;
  /** Loads again what could not be had. */
  retry?: () => void;
}

interface ProspectsReply {
  data?: ProspectRow[];
  pagination?: { totalCount?: number };
}

const idle: FetchInfo = { isLoading: false, loadingMore: false };
const isFree = ({ isLoading, loadingMore, retry }: FetchInfo) =>
  !isLoading && !loadingMore && !retry;

const pageSize = 20;
const asJson = { headers: { 'Content-Type': 'application/json' } };

/** Finds owners who may sell: where, which homes, and what was found. */
export class CanvasserStore {
  searchQuery = '';
  autoCompleteData: readonly CanvasserSuggestion[] = [];
  searchPage = 1;
  searchHasMore = true;
  /** There is an answer for the present text. */
  hasSearched = false;
  searchFetchInfo = idle;

  selectedLocation: CanvasserSuggestion | null = null;
  filters = initialFilters();
  selectedSort: SortOption = SortOption.HighestValuation;

  rawProperties: readonly ProspectRow[] = [];
  totalCount = 0;
  resultsPage = 1;
  resultsHasMore = true;
  resultsFetchInfo = idle;

  showExportAddressModal = false;
  downloadFormat: DownloadAddress = DownloadAddress.Pdf;
  isDownloading = false;

  private readonly searches = new Newest();
  private readonly results = new Newest();

  constructor(private readonly appState: AppState) {
    makeAutoObservable(
      this,
      {
        autoCompleteData: observableRef,
        searchFetchInfo: observableRef,
        selectedLocation: observableRef,
        filters: observableRef,
        rawProperties: observableRef,
        resultsFetchInfo: observableRef,
      },
      { autoBind: true },
    );
  }

  get canLoadMoreSearch() {
    return this.searchHasMore && this.autoCompleteData.length > 0 && isFree(this.searchFetchInfo);
  }

  get canLoadMoreResults() {
    return this.resultsHasMore && this.rawProperties.length > 0 && isFree(this.resultsFetchInfo);
  }

  setSearchQuery(text: string) {
    this.searchQuery = text;
    this.hasSearched = false;
    this.searches.forget();
    this.searchFetchInfo = idle;
  }

  resetSearch() {
    this.setSearchData([], 1, true);
    this.setSearchQuery('');
  }

  async fetchAutocompleteSuggestions(text: string, page: number) {
    const isFurther = page > 1;
    if (!isFurther) this.autoCompleteData = [];
    const { locale } = this.appState;
    await perform({
      task: 'fetch places for the Canvasser',
      ...this.following('searchFetchInfo', this.searches, isFurther),
      send: async () =>
        transformApiResponse(
          await NetworkService.get<CanvasserSuggestion[]>(
            buildSearchParams(text, page, this.filters.property_type),
            undefined,
            undefined,
            vdKb9BaseUrl(locale),
            'v1',
          ),
        ),
      show: ({ suggestions, hasMore }) => {
        this.setSearchData([...this.autoCompleteData, ...suggestions], page, hasMore);
      },
      fail: () => {
        const retry = () => this.fetchAutocompleteSuggestions(text, page);
        this.searchFetchInfo = { ...idle, retry };
      },
    });
  }

  setSelectedLocation(place: CanvasserSuggestion | null) {
    this.selectedLocation = place;
    this.filters = { ...this.filters, location: place?.displayText ?? '' };
  }

  /** The place is chosen by itself. */
  setFilters(filters: CanvasserFilterValues) {
    this.filters = { ...filters, location: this.selectedLocation?.displayText ?? '' };
  }

  resetFilters() {
    this.setFilters(initialFilters());
  }

  setSortOption(option: SortOption) {
    this.selectedSort = option;
  }

  async fetchPropertyResults(page: number) {
    const isFurther = page > 1;
    // Homes found by other criteria, or in another order, are no longer true.
    if (!isFurther) this.rawProperties = [];
    await perform({
      task: 'fetch prospects',
      ...this.following('resultsFetchInfo', this.results, isFurther),
      send: () =>
        NetworkService.post<ProspectsReply>(
          `/getProspects?country=${Config.COUNTRY}`,
          { data: { ...this.criteria, pagination: { page, pageSize } } },
          asJson,
          agentInsightsUrl(this.appState.locale),
        ),
      show: ({ data = [], pagination }) => {
        this.rawProperties = [...this.rawProperties, ...data];
        // Where the service has not counted them, there are those that it has sent.
        this.totalCount = pagination?.totalCount ?? this.rawProperties.length;
        this.resultsPage = page;
        this.resultsHasMore = page * pageSize < this.totalCount;
      },
      fail: () => {
        this.resultsFetchInfo = { ...idle, retry: () => this.fetchPropertyResults(page) };
      },
    });
  }

  loadMoreResults() {
    if (this.canLoadMoreResults) this.fetchPropertyResults(this.resultsPage + 1);
  }

  setShowExportAddressModal(isShown: boolean) {
    this.showExportAddressModal = isShown;
  }

  setDownloadFormat(format: DownloadAddress) {
    this.downloadFormat = format;
  }

  /**
   * Downloads the addresses of all homes that match and offers them to other apps, under this title.
   * Resolves with whether there was a file, or nobody is left to miss it.
   */
  async downloadAddresses(title: string) {
    const format = this.downloadFormat;
    const isSameAgent = AgentScope.watch();
    let hasFile = false;
    await perform({
      task: 'download addresses of prospects',
      progress: {
        begin: () => {
          this.isDownloading = true;
        },
        end: () => {
          this.isDownloading = false;
          this.showExportAddressModal = false;
        },
      },
      send: async () => {
        const { data } = await this.getDownloadAddressUrl(format);
        if (!data?.downloadUrl) return;
        const time = new Date().toISOString().replace(/[:.]/g, '-');
        const fileName = `canvasser_addresses_${time}.${format}`;
        const url = await files.download(data.downloadUrl, fileName);
        if (!isSameAgent()) return files.delete(url);
        hasFile = true;
        await sharing.share({ title, url, fileName });
      },
      fail: () => {
        hasFile = false;
      },
    });
    return hasFile || !isSameAgent();
  }

  /** As if the tool had never been opened. */
  clear() {
    this.resetSearch();
    this.setSelectedLocation(null);
    this.resetFilters();
    this.selectedSort = SortOption.HighestValuation;
    this.results.forget();
    this.rawProperties = [];
    this.totalCount = 0;
    this.resultsPage = 1;
    this.resultsHasMore = true;
    this.resultsFetchInfo = idle;
    this.showExportAddressModal = false;
    this.downloadFormat = DownloadAddress.Pdf;
  }

  private get criteria() {
    return {
      filters: buildApiFilters(this.selectedLocation, this.filters),
      sort: sorts[this.selectedSort],
    };
  }

  private setSearchData(
    suggestions: readonly CanvasserSuggestion[],
    page: number,
    hasMore: boolean,
  ) {
    this.autoCompleteData = suggestions;
    this.searchPage = page;
    this.searchHasMore = hasMore;
    this.hasSearched = true;
  }

  /** A further page belongs to the list for which it was asked. */
  private following(
    info: 'searchFetchInfo' | 'resultsFetchInfo',
    fetches: Newest,
    isFurther: boolean,
  ) {
    return {
      fetches: isFurther ? { begin: () => fetches.follow() } : fetches,
      progress: {
        begin: () => {
          this[info] = { isLoading: !isFurther, loadingMore: isFurther };
        },
        end: () => {
          this[info] = idle;
        },
      },
    };
  }

  private getDownloadAddressUrl(format: DownloadAddress) {
    return NetworkService.post<{ data?: { downloadUrl?: string } }>(
      `/prospects/export?region=${Config.COUNTRY}`,
      { data: { ...this.criteria, region: Config.COUNTRY, format } },
      asJson,
      agentInsightsUrl(this.appState.locale),
    );
  }
}

export const canvasserStoreOf = featureStore(({ appState }) => new CanvasserStore(appState));
