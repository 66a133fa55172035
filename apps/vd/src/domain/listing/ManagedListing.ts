import type {
  ListingIssueCode,
  ListingPriceLevel,
  ListingStatusCode,
  ListingTypeCode,
} from '@vd/base/constants/listingCodes';
import type { ProductType } from '@vd/base/constants/productCodes';
import type { AdProduct } from './ad-products/AdProduct';
import type { AutoRepostSchedule } from './ad-products/AutoRepostSchedule';
import type { ListingPerformanceReport } from './ad-products/PerformanceSuggestion';
import type { PromptSource, PromptType } from './PromptType';

export interface ListingIssue {
  code: ListingIssueCode;
}

/** By listing id; an empty list when there are none. */
export type IssuesById = Partial<Record<string, ListingIssue[]>> | [];

/** The codes of one listing; a filter may name several past ones at once. */
export type SingleStatusCode = Exclude<ListingStatusCode, 'COMP,DEL,EXP'>;

/** What is left of a running product when a stronger one takes its place. */
export interface DiscountSource {
  /** In credits. */
  value?: number;
  /** The days for which it was booked, and those that are over. */
  base?: number;
  prorate?: number;
}

interface PriceInfo {
  level?: ListingPriceLevel;
  /** The price where other products are made up for. */
  topupCharges?: number;
  /** Those products, by type. */
  discountSource?: Partial<Record<string, DiscountSource>>;
}

/**
 * One of the agent's listings as the listing management serves it. Whatever a listing lacks is
 * absent; fields that are not named here pass through untouched.
 */
export interface ManagedListing {
  id: number;
  /** Only the advert among the listings has it. */
  isAdvertising?: undefined;
  statusCode?: SingleStatusCode;
  /** "v3" for a listing made in the newer creation flow. */
  version?: string;
  typeCode?: Exclude<ListingTypeCode, 'all'>;
  typeText?: string;
  localizedTitle?: string;
  titles?: Partial<Record<'en' | 'th', string>>;
  isCommercial?: boolean;
  property?: {
    /** Null for a project that the reference data does not hold. */
    id?: number | null;
    name?: string;
    typeGroup?: string;
    typeCode?: string;
    typeText?: string;
  };
  location?: {
    postalCode?: string;
    fullAddress?: string;
    /** The code of the district. */
    district?: string;
    districtText?: string;
    hdbEstateCode?: string | number;
    hdbEstateText?: string;
  };
  /** The stations nearby, each by the id of the placement on it. */
  pointOfInterest?: { mrt?: { objectId?: string }[] };
  sizes?: {
    bedrooms?: { value?: number; text?: string };
    bathrooms?: { value?: number };
    floorArea?: { text?: string }[];
  };
  price?: { value?: number; pretty?: string };
  /** In percent. */
  qualityScore?: number;
  performance?: ListingPerformanceReport;
  media?: { cover?: unknown };
  /** The agent's private note. */
  notes?: string;
  leadsCount?: { unread: number; total: number };
  promptInfo?: { type?: PromptType; source?: PromptSource; endDate?: string };
  aiGeneratedVideo?: unknown;
  aiVideoUrl?: string;

  /** How the check of the listing stands, in the words of the service. */
  verificationStatus?: string;
  verificationExpiryDate?: string;
  verificationStatusUpdatedAt?: string;
  isVerified?: boolean;

  /** In seconds. */
  dates?: { expiry?: { unix: number }; lastPosted?: { unix: number } };
  repostStatus?: { now: boolean; next?: string };

  products?: AdProduct[];
  latestProducts?: { productType: ProductType; isActive: boolean; endDate: string }[];
  /** Credits by product type, also in its forms with and without a discount. */
  charges?: Partial<Record<string, number>>;
  discountEndDates?: Partial<Record<string, string>>;
  pricingInfo?: Partial<Record<string, PriceInfo>>;
  productSlotCount?: Partial<Record<ProductType, number>>;
  /** Whether the agent is told when a slot of the product frees up. */
  productNotificationStatus?: Partial<Record<ProductType, boolean>>;
  autoRepostSchedule?: AutoRepostSchedule | null;

  /** The issues by listing id, looked up from the moment on in which its card rests. */
  listingIssues?: Promise<IssuesById | undefined>;
  /** Written by the store: the listing's place among comparable ones. */
  rankingData?: { listingId: number; updatedAt?: string; [value: string]: unknown };
}

/** Stands among the listings, and is none. */
export interface AdvertItem {
  id: 3;
  isAdvertising: true;
}

export type ListingItem = ManagedListing | AdvertItem;
