/** One listing in the report on all of them. */
export interface PerformanceListing {
  listingId: number;
  propertyName: string;
  district?: string;
  image?: { url?: string };
  impression?: number | null;
  views?: number | null;
  leads?: number | null;
  price?: number;
  transactionType?: string;
  listedDate?: string;
  region?: string;
  area?: string;
  propertyType?: string;
  bedrooms?: number;
  propertySize?: string;
  landSize?: string;
}

export interface PerformanceReport {
  /** May be missing when there are none. */
  data?: PerformanceListing[];
  /** Over all pages. The first page is 1. */
  total?: number;
  page: number;
  limit: number;
}

type AdProduct =
  'zippon' | 'zipponPro' | 'featured' | 'repost' | 'promoted' | 'boost' | 'lumeno' | 'superboost';

/** One day, with a flag for each ad product that ran. */
export interface PerformanceTrendPoint extends Record<AdProduct, boolean> {
  /** As 2030-12-31. */
  date: string;
  impressions: number;
  views: number;
  leads: number;
  ingestedAt: string;
}

export interface ListingPerformanceOverview {
  totalImpressions: number;
  totalViews: number;
  totalLeads: number;
  dateRange: { startDate: string; endDate: string };
  trendData?: PerformanceTrendPoint[];
  adProductDates: Record<AdProduct, string[]>;
  /** When the service last took in data. */
  ingestedAt?: string;
}

/** What visitors of the listing looked at. */
export interface ViewsBreakdown {
  listingId: string;
  agentId: string;
  countryCode: string;
  summary: Record<
    | 'totalGalleryCount'
    | 'totalFloorPlanCount'
    | 'totalDescriptionCount'
    | 'totalMapCount'
    | 'totalShortlistCount'
    | 'totalShareCount',
    number
  >;
}

/** A listing beside those like it. Percentages are texts with their sign, as "-12%". */
export interface SimilarListingsInsight {
  listingId: number;
  timePeriod: string;
  viewPerformance: string;
  impressionPerformance: string;
  similarListingCount: number;
  similarListings: {
    minPrice: number;
    maxPrice: number;
    medianPrice: number;
    similarListingIds: number[];
    minPsf?: number;
    maxPsf?: number;
    medianPsf?: number;
  };
  createdDate: string;
  level: string;
}

export interface PriceChange {
  /** As 2030-12-31. */
  date: string;
  oldPrice: number | null;
  newPrice: number;
}

export interface BuyerSearchWindow {
  /** In English, as "Monday". */
  dayOfWeek: string;
  /** As 19:00. */
  startTime: string;
  endTime: string;
}
