/*
 * Stands between the use cases and ListingOverviewApi, giving each request the parameter names its
 * endpoint expects. Most of the work is renaming and filling in defaults, but fetchOverview also
 * picks the overview out of two possible places and adds ingestedAt, and postFeedback translates
 * the rating. Nothing is caught here, so failed calls reject to the caller.
 */
import { injects } from '@core/injection';
import { ListingOverviewApi, type ListingPerformanceOverview } from '@core/services/agent-insights';
import { FeedbackRating, FeedbackType } from '../constants/enums';

export interface LpiOverview extends ListingPerformanceOverview {
  ingestedAt: string;
}

export interface Feedback {
  rating?: FeedbackRating;
  comment: string;
}

// The services name their parameters each in its own way, and know them by these names only.
interface OverviewRequest {
  country: string;
  listingId: string;
  agentId: string;
  start_date?: string;
  end_date?: string;
}

interface PriceInsightsRequest {
  listingId: string;
  country?: string;
  /** In days. */
  dateRange?: number;
  includePSFData?: boolean;
}

interface ViewsBreakdownRequest {
  agentId: string;
  country_code: string;
  listingId: string;
  startDate: string;
  endDate: string;
}

interface PriceChangeRequest {
  region: string;
  agentId: string;
  listingId: string;
  fromDate: string;
  toDate: string;
}

interface BuyerSearchRequest {
  region: string;
  agentId: string;
  listingId: string;
  /** In days. */
  dateRange: number;
}

/**
 * Typed by rating, so a rating added to the enum needs an entry here before postFeedback can look
 * it up.
 */
const feedbackTypes = {
  [FeedbackRating.Positive]: FeedbackType.Like,
  [FeedbackRating.Negative]: FeedbackType.Dislike,
};

/** How one listing performs. */
export class ListingPerformanceGateway {
  constructor(private readonly api: ListingOverviewApi) {}

  /**
   * Dates left out are sent as empty strings, not dropped from the request. Rejects when the reply
   * has no overview in either place.
   */
  async fetchOverview(request: OverviewRequest, locale: string): Promise<LpiOverview> {
    const { country, listingId, agentId, start_date = '', end_date = '' } = request;
    const reply = await this.api.fetchOverview({
      region: country,
      locale,
      listing_id: listingId,
      agent_id: agentId,
      include_timeseries: true,
      include_listing_boost_package: true,
      start_date,
      end_date,
    });
    // The first result wins over a top-level overview when both are present. An empty results list
    // gives undefined and falls through to the top-level one.
    const overview = reply.results?.[0]?.overview ?? reply.overview;
    if (!overview) throw new Error('Unexpected API response: no overview data');
    // Spread first, so the ingestedAt of the first trend day replaces one that the overview itself
    // may carry. Without trend days it is an empty string.
    return { ...overview, ingestedAt: overview.trendData?.[0]?.ingestedAt ?? '' };
  }

  fetchPriceInsights({
    listingId,
    country = '',
    dateRange = 60,
    includePSFData = false,
  }: PriceInsightsRequest) {
    return this.api.fetchPriceInsights({ listingId, country, dateRange, includePSFData });
  }

  /**
   * Takes data out of its envelope. A reply without data resolves to undefined here and doesn't
   * throw.
   */
  async fetchViewsBreakdown(request: ViewsBreakdownRequest) {
    const { agentId, country_code, listingId, startDate, endDate } = request;
    const { data } = await this.api.fetchViewsBreakdown({
      agent_id: agentId,
      country_code,
      listing_id: listingId,
      start_date: startDate,
      end_date: endDate,
    });
    return data;
  }

  postFeedback(
    listingId: string,
    agentId: string,
    region: string,
    locale: string,
    { rating, comment }: Feedback,
    product: string,
    module: string,
  ) {
    // Stays undefined without a rating, and the comment is posted all the same.
    const feedbackType = rating && feedbackTypes[rating];
    return this.api.postFeedback(
      { region, locale },
      { listingId, agentId, feedbackType, comment, product, module },
    );
  }

  /**
   * The ids go out in snake case while the two dates keep camel case, so this request can't be
   * built like the one for the views breakdown.
   */
  fetchPriceChange({ region, agentId, listingId, fromDate, toDate }: PriceChangeRequest) {
    return this.api.fetchPriceChange({
      region,
      agent_id: agentId,
      listing_id: listingId,
      fromDate,
      toDate,
    });
  }

  fetchBuyerSearchRecommendation({ region, agentId, listingId, dateRange }: BuyerSearchRequest) {
    return this.api.fetchBuyerSearchRecommendation({ region, agentId, listingId, dateRange });
  }
}
injects(ListingPerformanceGateway, [ListingOverviewApi]);
