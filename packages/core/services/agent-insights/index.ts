export * from './KelpioFeedbackApi';
export * from './KelpioReportApi';
export * from './KelpioTrendingProjectsApi';
export * from './ListingOverviewApi';
export type * from './listingPerformance';
export * from './PriceInsightsApi';
