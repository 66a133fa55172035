/*
 * Turns gateway methods into use cases, each made from a gateway class and the name of one of its
 * methods. Requests and results keep the shape of that method, so renaming a method means changing
 * its string here too.
 */
import { gatewayUseCase } from '@core/usecase';
import { BillingGateway } from './BillingGateway';
import { LeadSplitGateway } from './LeadSplitGateway';
import { ListingPerformanceGateway } from './ListingPerformanceGateway';
import { ListingRatingGraphqlGateway } from './ListingRatingGraphqlGateway';
import { LpiSummaryGraphqlGateway } from './LpiSummaryGraphqlGateway';

/**
 * Sends failures of a use case to the crash reports, except for lost connections. Use cases built
 * without it still return their failures, but unreported.
 */
const reported = { isReported: true };

export const FetchOverviewUseCase = gatewayUseCase(ListingPerformanceGateway, 'fetchOverview');
export const FetchViewsBreakdownUseCase = gatewayUseCase(
  ListingPerformanceGateway,
  'fetchViewsBreakdown',
);
export const FetchPriceInsightsUseCase = gatewayUseCase(
  ListingPerformanceGateway,
  'fetchPriceInsights',
);
export const FetchPriceChangeUseCase = gatewayUseCase(
  ListingPerformanceGateway,
  'fetchPriceChange',
);
export const FetchBuyerSearchRecommendationUseCase = gatewayUseCase(
  ListingPerformanceGateway,
  'fetchBuyerSearchRecommendation',
);
export const FetchLeadSplitUseCase = gatewayUseCase(LeadSplitGateway, 'fetchLeadSplit');
export const FetchUtilizedCreditInfoUseCase = gatewayUseCase(
  BillingGateway,
  'fetchUtilizedCreditInfo',
  reported,
);
export const FetchListingRatingUseCase = gatewayUseCase(
  ListingRatingGraphqlGateway,
  'fetchRating',
  reported,
);
export const FetchLpiSummaryGraphqlUseCase = gatewayUseCase(
  LpiSummaryGraphqlGateway,
  'fetchSummary',
  reported,
);
