/*
 * Holds the GraphQL query for a listing's performance, the types of its reply and the call that
 * posts it. One request brings both the totals and the daily trend. The types allow null nearly
 * everywhere, which leaves defaults and error checks to the caller.
 */
import { injects } from '@core/injection';
import { DataEngineeringAgentInsightsApi } from './DataEngineeringAgentInsightsApi';
import type { GraphqlReply, GraphqlRequest } from './graphql';

export const LISTING_PERFORMANCE_DATA_QUERY = `
  query ListingPerformanceData(
    $agentId: String!
    $summaryInput: ListingPerformanceSummaryInput!
    $trendInput: ListingPerformanceInput!
  ) {
    listingPerformanceSummary(agentId: $agentId, input: $summaryInput) {
      agentId
      count
      impressions
      lastUpdated
      listingId
      views
      viewsBreakdown {
        descriptionCount
        floorPlanCount
        galleryCount
        mapCount
        shareCount
        shortlistCount
      }
    }
    listingPerformanceTrend(agentId: $agentId, input: $trendInput) {
      listingId
      data {
        agentId
        date
        impressions
        views
      }
    }
  }
`;

/** Any count may be missing. */
type Counts<Name extends string> = Partial<Record<Name, number | null>>;

/**
 * Must keep the field names of the query above, since json() only casts the reply and doesn't
 * check it.
 */
export interface PerformanceSummary extends Counts<'count' | 'impressions' | 'views'> {
  lastUpdated?: string | null;
  viewsBreakdown?: Counts<
    | 'descriptionCount'
    | 'floorPlanCount'
    | 'galleryCount'
    | 'mapCount'
    | 'shareCount'
    | 'shortlistCount'
  > | null;
}

/**
 * Only the date of a day is certain; its counts may be null or missing.
 */
export interface PerformanceTrend {
  data?: ({ date: string } & Counts<'impressions' | 'views'>)[] | null;
}

interface ListingPerformanceData {
  listingPerformanceSummary?: PerformanceSummary[] | null;
  /**
   * The trend may come as a list or as a single object, so it has to be normalised before reading.
   */
  listingPerformanceTrend?: PerformanceTrend[] | PerformanceTrend | null;
}

export class LpiSummaryApi {
  constructor(private readonly api: DataEngineeringAgentInsightsApi) {}

  /**
   * Resolves even when the reply carries GraphQL errors, which the caller must check.
   */
  fetchSummary(body: GraphqlRequest) {
    return this.api.post('v1/graphql', { json: body }).json<GraphqlReply<ListingPerformanceData>>();
  }
}
injects(LpiSummaryApi, [DataEngineeringAgentInsightsApi], 'Singleton');
