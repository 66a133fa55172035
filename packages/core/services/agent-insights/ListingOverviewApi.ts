import { pathOf, type SearchParams } from '@core/http';
import { injects } from '@core/injection';
import { AgentInsightsApi } from './AgentInsightsApi';
import type {
  BuyerSearchWindow,
  ListingPerformanceOverview,
  PerformanceReport,
  PriceChange,
  SimilarListingsInsight,
  ViewsBreakdown,
} from './listingPerformance';

/** How the listings of an agent perform: all of them, or one. */
export class ListingOverviewApi {
  constructor(private readonly api: AgentInsightsApi) {}

  fetchListings(agentId: string | number, query: SearchParams) {
    return this.api
      .get(pathOf`v1/agents/${agentId}/listings/performance`, { searchParams: query })
      .json<PerformanceReport>();
  }

  /** The same report as a file to download. */
  exportListings(agentId: string | number, query: SearchParams) {
    return this.api
      .post(pathOf`v1/agents/${agentId}/listings/performance/export`, {
        searchParams: query,
        json: {},
      })
      .json<{ downloadUrl?: string }>();
  }

  fetchOverview(query: SearchParams) {
    return this.get<{
      results?: { overview?: ListingPerformanceOverview }[];
      overview?: ListingPerformanceOverview;
    }>('v3/listing-performance/overview', query);
  }

  fetchPriceInsights(query: SearchParams) {
    return this.get<SimilarListingsInsight>('v1/listing-insights/similar-listings', query);
  }

  fetchViewsBreakdown(query: SearchParams) {
    return this.get<{ data: ViewsBreakdown }>('v2/listing-performance/views-breakdown', query);
  }

  fetchPriceChange(query: SearchParams) {
    return this.get<{ data: PriceChange[] }>('v1/listing/price-change', query);
  }

  /** When buyers search for listings like this one. */
  fetchBuyerSearchRecommendation(query: SearchParams) {
    return this.get<{ data: BuyerSearchWindow[] }>(
      'v1/listing-performance/buyer-search-recommendation',
      query,
    );
  }

  postFeedback(query: SearchParams, feedback: object) {
    return this.api.post('v2/feedback', { searchParams: query, json: feedback }).json();
  }

  submitFeedback(feedback: object) {
    return this.api.post('v2/feedback', { json: feedback }).json();
  }

  private get<Reply>(path: string, searchParams: SearchParams) {
    return this.api.get(path, { searchParams }).json<Reply>();
  }
}
injects(ListingOverviewApi, [AgentInsightsApi], 'Singleton');
