import { LpiMetric, OverviewCards, type OverviewCardType, SelectedTabIds } from './enums';

export const TAB_IDS = {
  MARKET: SelectedTabIds.Market,
  RECOMMENDATIONS: SelectedTabIds.Recommendations,
  STATISTICS: SelectedTabIds.Statistics,
} as const;

export const CARD_TYPE_TO_METRIC: Record<OverviewCardType, LpiMetric> = {
  [OverviewCards.Impressions]: LpiMetric.Impressions,
  [OverviewCards.Views]: LpiMetric.Views,
  [OverviewCards.Leads]: LpiMetric.Leads,
};

/** The total of a metric, as the overview names it. */
export const CARD_TOTAL_KEY = {
  [OverviewCards.Impressions]: 'totalImpressions',
  [OverviewCards.Views]: 'totalViews',
  [OverviewCards.Leads]: 'totalLeads',
} as const;
