import type { LandedType } from '../vocabulary/propertyTypes';

export interface Percentiles {
  percentile25th?: number | null;
  percentile50th?: number | null;
  percentile75th?: number | null;
}

/** The sales of one month, quarter or year. */
export interface SalesBucket {
  /** The first day. */
  name: string;
  count?: number | null;
  pricePercentileAggregation?: Percentiles | null;
  psfPercentileAggregation?: Percentiles | null;
}

export interface MedianPrice {
  timeIntervalAggregation?: SalesBucket[] | null;
}

export interface MarketShareProject {
  project: string;
  city: string;
  state: string;
  landedType: LandedType;
  propertyType?: string[] | null;
  cropType?: string[] | null;
  transactionsCount?: number | null;
  median?: number | null;
  medianPsf?: number | null;
}

export interface MarketShare {
  results?: MarketShareProject[] | null;
  totalTransactionsCount?: number;
  uniqueValuesCount?: number;
  pageInfo?: { page: number; totalPages: number };
}

/** What there is among the sales that match. */
export interface SalesMetadata {
  state?: string[] | null;
  city?: string[] | null;
  bedrooms?: string[] | null;
  propertyTypeEnum?: string[] | null;
  myNoStorey?: number[] | null;
}

export interface SuggestionNode {
  type?: string | null;
  location?: {
    address?: string | null;
    projectName?: string | null;
    city?: string | null;
    state?: string | null;
  } | null;
  property?: { propertyType?: string[] | null } | null;
}

export interface SaleSuggestions {
  edges?: { node: SuggestionNode }[] | null;
}

export interface Transaction {
  id: string;
  address?: string | null;
  contractDate?: string | null;
  transactedPrice?: number | null;
  psf?: number | null;
  floorAreaSqft?: number | null;
  landAreaSqft?: number | null;
  bedrooms?: string | null;
  myNoStorey?: number | null;
  propertyTypeEnum?: string | null;
  tenureType?: string | null;
  cropType?: string | null;
}

export interface PageInfo {
  hasNextPage?: boolean;
  endCursor?: string | null;
  totalCount?: number;
}

export interface Transactions {
  edges?: { node: Transaction }[] | null;
  pageInfo?: PageInfo;
}
