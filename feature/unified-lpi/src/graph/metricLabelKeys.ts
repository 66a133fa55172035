import { OverviewCards } from '../constants';

export const metricLabelKeys = {
  [OverviewCards.Impressions]: 'graph_legend.impressions',
  [OverviewCards.Views]: 'unifiedLPI.listing_stats.views',
  [OverviewCards.Leads]: 'unifiedLPI.listing_stats.leads',
};
