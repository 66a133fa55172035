import type { SsdStatus } from './presentation';
import type { FilterMap, PropertyTypeGroup } from './transactionCodes';

type Absent = null | undefined;

export interface Range<Value = number | string> {
  gte?: Value;
  lte?: Value;
}

/** Narrows down transactions. Only what has a value counts. */
export type TransactionFilters = {
  [Key in keyof typeof FilterMap]?:
    | ((typeof FilterMap)[Key] extends 'range' ? Range : number | string)
    | readonly (number | string)[]
    | Absent;
};

interface Photo {
  V550?: string;
}

interface Place {
  code?: string;
  name?: string;
}

export interface ProjectAddress {
  street_no?: string;
  street_name?: string;
  postal_code?: string;
  latitude?: number;
  longitude?: number;
  administrative_levels?: Record<string, Place | undefined>;
}

/** A project as the service of projects describes it. */
export interface Project {
  property_id?: number | string;
  name?: string;
  property_type_group?: PropertyTypeGroup;
  addresses: ProjectAddress[];
  unit_types?: { property_type?: { property_type?: { code?: string; name?: string } } }[];
  media?: { photos?: Photo[]; siteplans?: Photo[] };
  timeline?: { completion_date?: { year?: number } };
  tenure?: { code?: string; name?: string };
  district_code?: string;
  developer?: { name?: string; address?: { street_name?: string } };
  facilities?: { code: string; name: string }[];
}

/** One sale or rental. */
export interface Transaction {
  id: string;
  /** "N.A." for a home outside of projects. */
  projectName?: string;
  propertyIdVando?: number | string;
  /** Such as "2026-03-14". */
  contractDate?: string;
  transactedPrice?: number;
  psf?: number;
  /** Of rentals, whose area is only known as a range. */
  psfMin?: number;
  areaSqft?: number;
  areaSqftMin?: number;
  areaSqftMax?: number;
  bedrooms?: number | string;
  bathrooms?: number | string;
  address?: string;
  streetName?: string;
  buildingNumber?: string;
  floor?: string;
  stack?: string;
  storey?: string;
  flatTypeName?: string;
  tenureType?: string;
  tenureYears?: number;
  completionYear?: number;
  hdbEstateCode?: string;
  hdbEstateName?: string;
  districtCode?: string;
  propertyTypeEnum?: string;
  saleType?: string;
  units?: number;
  latitude?: number;
  longitude?: number;
}

export interface TransactionEdge {
  node: Transaction;
}

export interface TransactionPage {
  edges?: TransactionEdge[];
  pageInfo?: { hasNextPage?: boolean; endCursor?: string; totalCount?: number };
}

export interface SalesTransactions {
  salesTransactionsSG?: TransactionPage;
}

export interface RentalTransactions {
  rentalTransactionsSG?: TransactionPage;
}

interface RentalMetadata {
  /** "0" stands for units without a bedroom. */
  bedrooms?: string[];
  areaSqft?: number[];
}

interface SalesMetadata extends RentalMetadata {
  bedBreakdown?: { bed: string; bathrooms?: (number | string)[] }[];
}

/** Which rooms and areas occur among the transactions. */
export interface TransactionMetadata {
  salesMetadataSG?: { metadata?: SalesMetadata };
  rentalMetadataSG?: { metadata?: RentalMetadata };
}

interface Median {
  median?: number;
}

export interface MonthlyTrend {
  month: number;
  year: number;
  psf?: Median;
  transactedPrice?: Median;
  transactionCount?: number;
}

export interface TransactionAggregation {
  overallAggregation?: {
    lastTransactedPrice?: number;
    lastTransactedDate?: string;
    transactedPrice?: Median;
    psf?: Median;
    trend?: { monthlyTrend?: MonthlyTrend[] };
  };
}

/** The confirmed unit. */
export interface UnitDetails {
  block?: string;
  floor?: string;
  /** Of a condominium. */
  stack?: string;
  /** Of an HDB flat: a range of floors, such as "04 TO 06". */
  storey?: string;
  flatTypeName?: string;
  areaSqft?: number;
}

export interface UnitLeaseInfo {
  ssdStatus?: (typeof SsdStatus)[keyof typeof SsdStatus] | (string & {});
  ssdMopDate?: string;
  tenureType?: string;
  tenureYears?: number;
}

export interface Comparable {
  property_market?: string;
  transaction_type?: string;
  transaction_info?: {
    transaction_id?: number | string;
    transacted_price?: number;
    transacted_psf?: number;
    transacted_date?: string;
  };
  property_info?: {
    property_type?: string;
    property_type_group?: string;
    property_area_sqft?: number;
  };
}

export interface ValuationInfo {
  current_estivo?: number;
  current_estivo_psf?: number;
  current_estivo_range_lower_limit?: number;
  current_estivo_range_upper_limit?: number;
  current_estivo_confidence_score?: number;
  current_estivo_fsd?: number;
  prediction_info?: {
    confidence_score?: number;
    prediction_date?: string;
    prediction_algorithm?: string;
    matching_level?: string;
    explainability?: unknown;
  };
}

/** What the service says a unit is worth, and why. */
export interface UnitValuation {
  valuation_info?: ValuationInfo;
  total_comparables_transactions?: number;
  comparables_transactions?: Comparable[];
}

export interface ValuationEstimate {
  areaSqft?: number;
  minPsf?: number;
  maxPsf?: number;
  minPrice?: number;
  maxPrice?: number;
  /** Of a unit, as are those below. */
  currentPrice?: number;
  currentPsf?: number;
  confidence_score?: number;
  results?: UnitValuation;
}

/** A listing on the market that is like the unit. */
export interface PropertyListing {
  id?: number | string;
  title: string;
  address: string;
  bedrooms: number;
  bathrooms: number;
  propertyTypes: string[];
  price: string;
  imageUrl: string;
  unitUrl: string;
  type: string;
  propertyId: number | string;
}

/** One month of the graph: its name, and the measures of every unit size by their keys. */
export interface GraphMonth {
  monthNames: string;
  [measure: string]: number | string;
}
