/*
 * Fetches a listing's totals and daily trend in one GraphQL call and reshapes them into the
 * overview and views breakdown types used for the other listing insights. dataOf rejects replies
 * with errors first, then the summary is required and the trend is optional. The mappers fill each
 * missing count with 0, so consumers get complete objects.
 */
import { injects } from '@core/injection';
import type { ViewsBreakdown } from '@core/services/agent-insights';
import { dataOf, missingData } from './graphql';
import type { LpiOverview } from './ListingPerformanceGateway';
import {
  LISTING_PERFORMANCE_DATA_QUERY,
  LpiSummaryApi,
  type PerformanceSummary,
  type PerformanceTrend,
} from './LpiSummaryApi';

interface SummaryRequest {
  agentId: string;
  listingId: string;
  countryCode: string;
  startDate: string;
  endDate: string;
}

export interface LpiSummary {
  overview: LpiOverview;
  viewsBreakdown: ViewsBreakdown;
}

/**
 * Spread into each trend day, because the day type asks for these flags and this reply has none.
 * They mean "not known here" as much as "not running".
 */
const flags = {
  zippon: false,
  zipponPro: false,
  featured: false,
  repost: false,
  promoted: false,
  boost: false,
  lumeno: false,
  superboost: false,
};

/** The newest numbers of a listing. Its leads come as a total only, its ad products not at all. */
export class LpiSummaryGraphqlGateway {
  constructor(private readonly api: LpiSummaryApi) {}

  async fetchSummary(request: SummaryRequest): Promise<LpiSummary> {
    const { agentId, listingId, countryCode, startDate, endDate } = request;
    // Shared by both inputs, so the totals and the trend cover the same listing and days. Only the
    // summary adds includeBreakdown.
    const trendInput = { countryCode, startDate, endDate, listingIds: listingId };
    const reply = await this.api.fetchSummary({
      query: LISTING_PERFORMANCE_DATA_QUERY,
      variables: { agentId, summaryInput: { ...trendInput, includeBreakdown: true }, trendInput },
    });
    const data = dataOf(reply);
    // A null or empty list leaves summary undefined, which is treated as a failure, unlike a
    // missing trend.
    const [summary] = data?.listingPerformanceSummary ?? [];
    if (!summary) throw missingData('listingPerformanceSummary');
    // flat() accepts either shape: a single trend and a list of one both yield that trend. An
    // empty list yields undefined and null stays null, and mapTrendData turns both into no days.
    const [trend] = [data?.listingPerformanceTrend].flat();
    return {
      overview: mapOverview(request, summary, trend),
      viewsBreakdown: mapViewsBreakdown(request, summary),
    };
  }
}
injects(LpiSummaryGraphqlGateway, [LpiSummaryApi]);

/**
 * Leads are 0 for each day because the query asks for none by day; only totalLeads holds a real
 * count.
 */
const mapTrendData = (trend: PerformanceTrend | null | undefined, ingestedAt: string) =>
  (trend?.data ?? []).map(({ date, impressions, views }) => ({
    date,
    impressions: impressions ?? 0,
    views: views ?? 0,
    leads: 0,
    ...flags,
    ingestedAt,
  }));

function mapOverview(
  { startDate, endDate }: SummaryRequest,
  { impressions, views, count, lastUpdated }: PerformanceSummary,
  trend: PerformanceTrend | null | undefined,
): LpiOverview {
  // The summary has one update time, which serves both the overview and each trend day. It is an
  // empty string when unknown.
  const ingestedAt = lastUpdated ?? '';
  return {
    totalImpressions: impressions ?? 0,
    totalViews: views ?? 0,
    totalLeads: count ?? 0,
    dateRange: { startDate, endDate },
    trendData: mapTrendData(trend, ingestedAt),
    adProductDates: {
      zippon: [],
      zipponPro: [],
      featured: [],
      repost: [],
      promoted: [],
      boost: [],
      lumeno: [],
      superboost: [],
    },
    ingestedAt,
  };
}

/**
 * The ids come from the request, not the reply. A missing breakdown gives a summary of zeros.
 */
function mapViewsBreakdown(
  { listingId, agentId, countryCode }: SummaryRequest,
  { viewsBreakdown }: PerformanceSummary,
): ViewsBreakdown {
  return {
    listingId,
    agentId,
    countryCode,
    summary: {
      totalGalleryCount: viewsBreakdown?.galleryCount ?? 0,
      totalFloorPlanCount: viewsBreakdown?.floorPlanCount ?? 0,
      totalDescriptionCount: viewsBreakdown?.descriptionCount ?? 0,
      totalMapCount: viewsBreakdown?.mapCount ?? 0,
      totalShortlistCount: viewsBreakdown?.shortlistCount ?? 0,
      totalShareCount: viewsBreakdown?.shareCount ?? 0,
    },
  };
}
