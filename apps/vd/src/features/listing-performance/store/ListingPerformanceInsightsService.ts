import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import { agentInsightsUrl, listingVandostateApi } from '@vd/shell/endpoints';
import { logFailure } from '@vd/shell/logging';
import { NetworkService } from '@vd/shell/network';
import type { AppState } from '@vd/state/AppState';
import { forgetWithAgent, Progress, perform } from '@vd/state/requests';
import type { Auth } from '@vd/state/session';
import { Storage } from '@vd/state/storage';
import { makeAutoObservable, observableRef } from 'mobx';
import { chartDataOf } from './chartDataOf';
import {
  initialListingPerformanceOverviewResponse,
  initialPriceInsightsResponse,
  type PerformanceOverview,
  type PriceInsights,
} from './PerformanceReplies';
import {
  type DatePickerCode,
  DatePickerCodes,
  FEEDBACK_DRAFT,
  FEEDBACK_EXIT_COUNT_KEY_PREFIX,
  FeedbackRating,
  FeedbackType,
  type OverviewCard,
  OverviewCards,
} from './performanceCodes';
import { type DateRange, getDateFromCode } from './performanceDates';

/** A listing as the listing service keeps it. Most of it only passes through. */
export interface EditedListing {
  id: number;
  price?: { value?: number; [field: string]: unknown };
  [field: string]: unknown;
}

interface PriceUpdate {
  loading: boolean;
  error: boolean;
  isSuccess: boolean;
  /** The lowest price that the service takes, in digits, or that it refused without naming one. */
  minValueError?: string;
}

interface Feedback {
  rating?: FeedbackRating;
  comment: string;
}

const rulesKey = 'listingRules';
export const adjustPriceError = 'adjust_price_error';

/** How long the thanks for a feedback show, in milliseconds. */
const thanksTime = 4000;
const exitCountAfterFeedback = '5';

const initialUpdate: PriceUpdate = { loading: false, error: false, isSuccess: false };
const initialFeedbackRating: Feedback = { comment: '' };

/** How one of the agent's listings performs, and what the screen about it shows. */
export class ListingPerformanceInsightsService {
  data = {
    selectedCard: OverviewCards.Impressions as OverviewCard,
    selectedDateInterval: DatePickerCodes.Past7Days as DatePickerCode,
    dateRange: {} as DateRange,
    /** Picked on the calendar. */
    lastSelectedDateRange: {} as DateRange,
    listingId: '',
    selectedListingData: undefined as EditedListing | undefined,
    showDateSelectorModal: false,
    showOverviewExplainerModal: false,
    showAdjustPriceModal: false,
    showConfirmAdjustPriceModal: false,
    showUpdatingState: false,
    showFeedbackModal: false,
  };
  /** The agent has been pointed to the way here. */
  isPerformanceBtnTooltipDismissed = false;

  listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse;
  priceUpdateDates: string[] = [];
  priceInsightsResponse = initialPriceInsightsResponse;
  readonly listingPerformanceOverviewStatus = new Progress();
  readonly listingPerformanceUpdatesStatus = new Progress();
  readonly listingPriceInsightsStatus = new Progress();

  status = initialUpdate;
  /** As the agent types it, with separators. */
  newSellingPrice = '';
  lpiFeedbackRating = initialFeedbackRating;
  lpiFeedbackRatingStatus = { isSuccess: false };

  private readonly overviewFetches = new Newest();
  private readonly updateFetches = new Newest();
  private readonly insightFetches = new Newest();

  constructor(
    private readonly appStateStore: AppState,
    private readonly authStore: Auth,
  ) {
    makeAutoObservable(
      this,
      {
        data: observableRef,
        listingPerformanceOverviewResponse: observableRef,
        priceInsightsResponse: observableRef,
      },
      { autoBind: true },
    );
    forgetWithAgent(
      this,
      'data',
      'listingPerformanceOverviewResponse',
      'priceUpdateDates',
      'priceInsightsResponse',
      'status',
      'newSellingPrice',
      'lpiFeedbackRating',
    );
  }

  /** What the graph draws. */
  get chartData() {
    return chartDataOf(this.listingPerformanceOverviewResponse, this.data.selectedCard);
  }

  /** What was typed for one listing is no answer for another. */
  setListingId(listingId: string) {
    if (listingId === this.data.listingId) return;
    this.show({ listingId, selectedListingData: undefined });
    this.status = initialUpdate;
    this.newSellingPrice = '';
    this.lpiFeedbackRating = initialFeedbackRating;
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

  setFeedbackRating(rating: FeedbackRating) {
    this.lpiFeedbackRating = { ...this.lpiFeedbackRating, rating };
  }

  /** Tells whether the listing could be read. */
  async fetchSelectedListing(listingId: number | string) {
    let listing: EditedListing | undefined;
    await perform({
      task: 'fetching the selected listing',
      send: () =>
        NetworkService.get<EditedListing | undefined>(
          this.listingPath(listingId),
          {},
          {},
          listingVandostateApi(this.appStateStore.locale),
        ),
      show: (read) => {
        listing = read;
        if (read && String(read.id) === this.data.listingId) {
          this.show({ selectedListingData: read });
        }
      },
    });
    return listing;
  }

  /** Writes the listing as it is now, with another price. */
  async updatePriceOfSelectedListing(editorId: number, { id }: { id: number }, price: number) {
    const isShown = () => this.data.listingId === String(id);
    this.status = { ...initialUpdate, loading: true, minValueError: this.status.minValueError };
    const listing = await this.fetchSelectedListing(id);
    if (!listing) {
      if (isShown()) this.status = { ...this.status, loading: false, error: true };
      return;
    }
    await perform({
      task: 'updating the price of a listing',
      // The agent may have turned to another listing, which has a price of its own.
      fetches: { begin: () => isShown },
      send: () =>
        NetworkService.put(
          this.listingPath(id),
          { data: { ...listing, price: { ...listing.price, value: price } } },
          {
            headers: {
              'x-logger-edited-by': `${editorId}`,
              'Content-Type': 'application/json',
            },
          },
          listingVandostateApi(this.appStateStore.locale),
        ),
      show: () => {
        this.status = { ...initialUpdate, isSuccess: true };
        this.show({ showAdjustPriceModal: false });
      },
      fail: (failure) => {
        this.status = { ...initialUpdate, error: true, minValueError: lowestPriceIn(failure) };
        this.show({
          showAdjustPriceModal: false,
          showConfirmAdjustPriceModal: false,
          showUpdatingState: false,
        });
      },
    });
  }

  async fetchListingPerformanceOverview(params: object) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'fetching listing performance overview',
      progress: this.listingPerformanceOverviewStatus,
      fetches: this.overviewFetches,
      send: () =>
        this.askInsights<{ overview: PerformanceOverview }>(
          '/listing-performance/overview',
          {
            region: Config.COUNTRY,
            locale,
            listing_id: this.data.listingId,
            agent_id: this.authStore.agentId,
            include_timeseries: true,
            include_listing_boost_package: true,
            ...params,
          },
          'v2',
        ),
      show: ({ overview }) => {
        const [first] = overview.trendData;
        const ingestedAt = first?.ingestedAt ?? '';
        this.listingPerformanceOverviewResponse = { ...overview, ingestedAt };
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
      send: () =>
        this.askInsights<{ priceUpdateDates?: string[] }>('/listing-updates', {
          country: Config.COUNTRY,
          agentId: this.authStore.agentId,
          listingId: this.data.listingId,
          ...params,
        }),
      show: ({ priceUpdateDates = [] }) => {
        this.priceUpdateDates = priceUpdateDates;
      },
      fail: () => {
        this.priceUpdateDates = [];
      },
    });
  }

  async fetchPriceInsights({
    listingId,
    includePSFData = false,
    dateRange = 60,
  }: {
    listingId: number | string;
    includePSFData?: boolean;
    dateRange?: number;
  }) {
    await perform({
      task: 'fetching price insights',
      progress: this.listingPriceInsightsStatus,
      fetches: this.insightFetches,
      send: () =>
        this.askInsights<PriceInsights>('/listing-insights/similar-listings', {
          listingId,
          country: Config.COUNTRY,
          dateRange,
          includePSFData,
        }),
      show: (insights) => {
        this.priceInsightsResponse = insights;
      },
      fail: () => {
        this.priceInsightsResponse = initialPriceInsightsResponse;
      },
    });
  }

  /** What the listing service demands of a listing. Read once for each device. */
  async fetchListingPerformanceRules(): Promise<unknown[]> {
    try {
      const kept = await Storage.getItem(rulesKey);
      if (Array.isArray(kept)) return kept;
      const { rules } = await NetworkService.get<{ rules: unknown[] }>(
        '/listings/rules',
        { data: this.owner },
        {},
        listingVandostateApi(this.appStateStore.locale),
      );
      await Storage.setItem(rulesKey, rules);
      return rules;
    } catch (failure) {
      logFailure('fetching listing rules', failure);
      return [];
    }
  }

  resetListingPerformanceData() {
    this.listingPerformanceOverviewResponse = initialListingPerformanceOverviewResponse;
    this.priceUpdateDates = [];
    this.priceInsightsResponse = initialPriceInsightsResponse;
    const week = DatePickerCodes.Past7Days;
    this.setSelectedDateInterval(week);
    this.setDateRange(getDateFromCode(week), getDateFromCode(week, false));
  }

  async postFeedback() {
    const { rating, comment } = this.lpiFeedbackRating;
    const { agentId } = this.authStore;
    const { locale } = this.appStateStore;
    const draft = this.draftKey;
    await perform({
      task: 'posting feedback on listing performance',
      send: () =>
        NetworkService.post<{ success?: boolean }>(
          `/listing-performance/feedback?region=${Config.COUNTRY}&locale=${locale}`,
          {
            data: {
              listingId: this.data.listingId,
              agentId,
              feedbackType:
                rating === FeedbackRating.Positive ? FeedbackType.Like : FeedbackType.Dislike,
              comment,
            },
          },
          { headers: { 'Content-Type': 'application/json' } },
          agentInsightsUrl(locale),
        ),
      show: ({ success }) => {
        if (!success) return;
        Storage.removeItem(draft);
        Storage.setItem(`${FEEDBACK_EXIT_COUNT_KEY_PREFIX}${agentId}`, exitCountAfterFeedback);
        this.lpiFeedbackRating = { rating, comment: '' };
        this.thank(true);
        setTimeout(this.thank, thanksTime, false);
      },
    });
  }

  /** Brings back what the agent has not sent. */
  async resumeFeedback() {
    const { rating, comment }: Partial<Feedback> = Object(await Storage.getItem(this.draftKey));
    if (rating !== undefined || comment !== undefined) {
      this.lpiFeedbackRating = { rating, comment: comment ?? '' };
    }
  }

  private thank(isSuccess: boolean) {
    this.lpiFeedbackRatingStatus = { isSuccess };
  }

  private get draftKey() {
    return `${FEEDBACK_DRAFT}${this.authStore.agentId}_${this.data.listingId}`;
  }

  private get owner() {
    return { region: Config.COUNTRY, agentId: this.authStore.agentId };
  }

  private listingPath(listingId: number | string) {
    const { region, agentId } = this.owner;
    return `${pathOf`/listings/${listingId}`}?region=${region}&agentId=${agentId}`;
  }

  private askInsights<Reply>(path: string, data: object, version = 'v1') {
    const url = agentInsightsUrl(this.appStateStore.locale);
    return NetworkService.get<Reply>(path, { data }, {}, url, version);
  }
}

/** The service names the lowest price in its words, as in "at least 4,000". */
function lowestPriceIn(failure: unknown) {
  const { errors } = Object(Object(Object(failure).response).data);
  const [message] = [Object(errors).price].flat();
  return String(message).replaceAll(',', '').match(/\d+/)?.[0] ?? adjustPriceError;
}
