import { AgentScope, Newest } from '@core/lifecycle';
import {
  type DatePickerCode,
  DatePickerCodes,
  type OverviewCard,
  OverviewCards,
} from '@core/services/agent-insights/performanceCodes';
import { CoachmarksService } from '@vd/base/utilities/CoachmarksService';
import { numberSeparatorFormatterV2 } from '@vd/base/utilities/numbers';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { performOnce } from '@vd/domain/requests/performOnce';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { ManagedListing } from '../ManagedListing';
import { chartDataOf } from './chartDataOf';
import {
  initialListingPerformanceOverviewResponse,
  type PriceInsights,
} from './PerformanceReplies';
import {
  type EditedListing,
  lowestPriceIn,
  PerformanceRequests,
  type PriceInsightsQuery,
} from './PerformanceRequests';
import { type DateRange, getDateFromCode } from './performanceDates';
import type { TourStep } from './toolTipConfigMap';

interface PriceUpdate {
  loading: boolean;
  error: boolean;
  /** The lowest price that the service takes, in digits, or that it refused without naming one. */
  minValueError?: string;
}

export const adjustPriceError = 'adjust_price_error';

const initialUpdate: PriceUpdate = { loading: false, error: false };
const closedPriceSheets = { showAdjustPriceModal: false, showConfirmAdjustPriceModal: false };
const closedSheets = {
  showDateSelectorModal: false,
  showOverviewExplainerModal: false,
  ...closedPriceSheets,
};

/** Of a price as it is typed. */
export const amountOf = (price: string) => Number(price.replaceAll(',', ''));

/** How one of the agent's listings performs, and what the screen about it shows. */
export class ListingPerformanceInsightsService {
  data = {
    selectedCard: OverviewCards.Impressions as OverviewCard,
    selectedDateInterval: DatePickerCodes.Past7Days as DatePickerCode,
    dateRange: {} as DateRange,
    /** Picked on the calendar. */
    lastSelectedDateRange: {} as DateRange,
    listingId: '',
    ...closedSheets,
  };
  /** The agent has been pointed to the way here. */
  isPerformanceBtnTooltipDismissed = false;

  listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse;
  priceUpdateDates: string[] = [];
  priceInsightsResponse: PriceInsights = {};
  /** The listing on show, where My Listings does not hold it. */
  selectedListing: ManagedListing | undefined = undefined;
  readonly listingPerformanceOverviewStatus = new Progress();
  readonly listingPerformanceUpdatesStatus = new Progress();
  readonly listingPriceInsightsStatus = new Progress();
  readonly selectedListingStatus = new Progress();

  status = initialUpdate;
  /** As the agent types it, with separators. Before that, the field shows the present price. */
  newSellingPrice: string | undefined = undefined;
  readonly coachmarks = new CoachmarksService<TourStep>('listing-performance-tour');

  private readonly overviewFetches = new Newest();
  private readonly updateFetches = new Newest();
  private readonly insightFetches = new Newest();
  private readonly listingFetches = new Newest();

  private readonly requests: PerformanceRequests;

  constructor(appStateStore: AppState, authStore: Auth) {
    this.requests = new PerformanceRequests(appStateStore, authStore);
    makeAutoObservable<this, 'requests'>(
      this,
      {
        requests: false,
        data: observableRef,
        listingPerformanceOverviewResponse: observableRef,
        priceInsightsResponse: observableRef,
        selectedListing: observableRef,
      },
      { autoBind: true },
    );
    forgetWithAgent(
      this,
      'data',
      'listingPerformanceOverviewResponse',
      'priceUpdateDates',
      'priceInsightsResponse',
      'selectedListing',
      'status',
      'newSellingPrice',
    );
  }

  /** What the graph draws. */
  get chartData() {
    const { selectedCard, dateRange } = this.data;
    return chartDataOf(this.listingPerformanceOverviewResponse, selectedCard, dateRange);
  }

  /** What was typed for one listing is no answer for another. */
  setListingId(listingId: string) {
    if (listingId === this.data.listingId) return;
    this.show({ listingId });
    this.forgetPriceChange();
  }

  setSelectedCard(selectedCard: OverviewCard) {
    this.show({ selectedCard });
  }

  setSelectedDateInterval(selectedDateInterval: DatePickerCode) {
    this.show({ selectedDateInterval });
  }

  setDateRange(startDate?: string, endDate?: string) {
    this.show({ dateRange: { startDate, endDate } });
  }

  setLastSelectedDateRange(startDate?: string, endDate?: string) {
    this.show({ lastSelectedDateRange: { startDate, endDate } });
  }

  /** Opens and closes the sheets of the screen, among others. */
  show(change: Partial<typeof this.data>) {
    this.data = { ...this.data, ...change };
  }

  setNewSellingPrice(text: string) {
    this.newSellingPrice = numberSeparatorFormatterV2(text);
    const { minValueError: lowest } = this.status;
    if (lowest === adjustPriceError) {
      this.status = initialUpdate;
    } else if (lowest !== undefined) {
      const difference = amountOf(this.newSellingPrice) - Number(lowest);
      if (difference !== 0) this.status = { ...this.status, error: difference < 0 };
    }
  }

  beginPriceChange() {
    this.newSellingPrice = undefined;
    this.editNewPrice();
  }

  /** Opens the field with what was typed. */
  editNewPrice() {
    this.status = { ...this.status, error: false };
    this.show({ showAdjustPriceModal: true, showConfirmAdjustPriceModal: false });
  }

  forgetPriceChange() {
    this.show(closedPriceSheets);
    this.status = initialUpdate;
    this.newSellingPrice = undefined;
  }

  /** Leaves the price as it is. What the service demanded of a new one still holds. */
  cancelPriceChange() {
    this.show(closedPriceSheets);
    this.status = { ...this.status, error: false };
    this.newSellingPrice = undefined;
  }

  /**
   * Writes the listing as it is now, with another price. Resolves with how that has ended, and the lowest
   * price if it was refused; with nothing when another change is under way, or the agent has left.
   */
  async updatePriceOfSelectedListing(editorId: number, { id }: { id: number }, price: number) {
    if (this.status.loading) return undefined;
    // The agent may turn to another listing meanwhile, which has a price of its own.
    const isShown = () => this.data.listingId === `${id}`;
    const isSameAgent = AgentScope.watch();
    this.status = { ...initialUpdate, loading: true };
    const listing = await this.readListing(id);
    if (!isSameAgent()) return undefined;
    if (!listing) {
      if (isShown()) this.status = { ...initialUpdate, error: true };
      return { outcome: 'refused' as const };
    }

    const ending = await performOnce({
      task: 'updating the price of a listing',
      send: () => this.requests.changePrice(id, listing, price, editorId),
      wasDone: async () => Number((await this.requests.listing(id))?.price?.value) === price,
    });
    if (!ending) return undefined;
    const isRefused = ending.outcome === 'refused' || ending.outcome === 'unsent';
    const lowest = isRefused ? (lowestPriceIn(ending.failure) ?? adjustPriceError) : undefined;
    if (isShown()) {
      this.show(closedPriceSheets);
      this.status = { ...initialUpdate, error: isRefused, minValueError: lowest };
    }
    return { outcome: ending.outcome, lowest };
  }

  async fetchListingPerformanceOverview(params: object) {
    await perform({
      task: 'fetching listing performance overview',
      progress: this.listingPerformanceOverviewStatus,
      fetches: this.overviewFetches,
      send: () => this.requests.overview(this.data.listingId, params),
      show: ({ overview }) => {
        this.listingPerformanceOverviewResponse = {
          ...initialListingPerformanceOverviewResponse,
          ...overview,
          ingestedAt: overview.trendData?.[0]?.ingestedAt ?? '',
        };
      },
      fail: () => {
        this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse;
      },
    });
  }

  async fetchListingPerformanceUpdates(params: object) {
    await perform({
      task: 'fetching listing updates',
      progress: this.listingPerformanceUpdatesStatus,
      fetches: this.updateFetches,
      send: () => this.requests.priceUpdates(this.data.listingId, params),
      show: ({ priceUpdateDates = [] }) => {
        this.priceUpdateDates = priceUpdateDates;
      },
      fail: () => {
        this.priceUpdateDates = [];
      },
    });
  }

  async fetchPriceInsights(query: PriceInsightsQuery) {
    await perform({
      task: 'fetching price insights',
      progress: this.listingPriceInsightsStatus,
      fetches: this.insightFetches,
      send: () => this.requests.priceInsights(query),
      show: (insights) => {
        this.priceInsightsResponse = insights ?? {};
      },
      fail: () => {
        this.priceInsightsResponse = {};
      },
    });
  }

  async fetchSelectedListing(send: () => Promise<ManagedListing>) {
    await perform({
      task: 'fetching the listing on show',
      progress: this.selectedListingStatus,
      fetches: this.listingFetches,
      send,
      show: (listing) => {
        this.selectedListing = listing;
      },
    });
  }

  resetListingPerformanceData() {
    // A link may have led away from an open one.
    this.show(closedSheets);
    this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse;
    this.priceUpdateDates = [];
    this.priceInsightsResponse = {};
    const week = DatePickerCodes.Past7Days;
    this.setSelectedDateInterval(week);
    this.setDateRange(getDateFromCode(week), getDateFromCode(week, false));
  }

  private async readListing(id: number) {
    let listing: EditedListing | undefined;
    await perform({
      task: 'fetching the selected listing',
      send: () => this.requests.listing(id),
      show: (read) => {
        listing = read;
      },
    });
    return listing;
  }
}
