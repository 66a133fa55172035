import type { OverviewCard } from '@core/services/agent-insights/performanceCodes';

/** The paid products that the numbers are compared with. */
export type PerformanceProduct =
  'zippon' | 'zipponPro' | 'featured' | 'repost' | 'promoted' | 'boost';

/** What happened to a listing on a day, and which products ran. */
export type DayTrend = { date: string; ingestedAt?: string } & Record<OverviewCard, number> &
  Partial<Record<PerformanceProduct, boolean>>;

export interface PerformanceOverview {
  totalImpressions: number;
  totalViews: number;
  totalLeads: number;
  dateRange: { startDate: string; endDate: string };
  /** When the service counted last. */
  ingestedAt: string;
  trendData: DayTrend[];
  adProductDates: Partial<Record<PerformanceProduct, string[]>>;
}

/** Of similar listings nearby. Where there are none, the service says little. */
export interface PriceInsights {
  /** As "-12%", beside the similar listings. */
  viewPerformance?: string;
  impressionPerformance?: string;
  similarListingCount?: number;
  similarListings?: { minPrice?: number; maxPrice?: number };
  level?: string;
}

export const initialListingPerformanceOverviewResponse: PerformanceOverview = {
  totalImpressions: 0,
  totalViews: 0,
  totalLeads: 0,
  dateRange: { startDate: '', endDate: '' },
  ingestedAt: '',
  trendData: [],
  adProductDates: {},
};
