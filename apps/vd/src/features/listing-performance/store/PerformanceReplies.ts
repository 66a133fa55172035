import type { OverviewCard } from './performanceCodes';
import { ResolutionLevel } from './performanceCodes';

/** The paid products that the numbers are compared with. */
export const performanceProducts = [
  'zippon',
  'zipponPro',
  'featured',
  'repost',
  'promoted',
  'boost',
] as const;
export type PerformanceProduct = (typeof performanceProducts)[number];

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

export interface PriceInsights {
  timePeriod: string;
  /** As "-12%", beside similar listings. */
  viewPerformance: string;
  impressionPerformance: string;
  similarListingCount: number;
  similarListings: {
    minPrice: number;
    maxPrice: number;
    medianPrice: number;
    similarListingIds: number[];
    minPsf: number;
    maxPsf: number;
    medianPsf: number;
  };
  level: string;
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

export const initialPriceInsightsResponse: PriceInsights = {
  timePeriod: '60 days',
  viewPerformance: '0%',
  impressionPerformance: '0%',
  similarListingCount: 0,
  similarListings: {
    minPrice: 0,
    maxPrice: 0,
    medianPrice: 0,
    similarListingIds: [],
    minPsf: 0,
    maxPsf: 0,
    medianPsf: 0,
  },
  level: ResolutionLevel.H3Res7,
};
