import type { ValueOf } from './ValueOf';

export const ListingStatusCodes = {
  Active: 'ACT',
  Draft: 'DRAFT',
  /** The filter for the three states of a listing that is over. */
  Past: 'COMP,DEL,EXP',
  Comp: 'COMP',
  Exp: 'EXP',
  Del: 'DEL',
  Suspended: 'SUSP',
} as const;
export type ListingStatusCode = ValueOf<typeof ListingStatusCodes>;

export const ListingTypeCodes = { Sale: 'sale', Rent: 'rent', All: 'all' } as const;
export type ListingTypeCode = ValueOf<typeof ListingTypeCodes>;

/** How a listing does beside comparable ones. */
export const PerformanceStatusCodes = {
  BelowAverage: 'below-avg',
  Average: 'avg',
  NearLeader: 'near-lead',
  Leader: 'lead',
} as const;
export type PerformanceStatusCode = ValueOf<typeof PerformanceStatusCodes>;

/** The asking price beside comparable listings. */
export const ListingPriceLevel = {
  VeryLow: 'very-low',
  Low: 'low',
  High: 'high',
  VeryHigh: 'very-high',
} as const;
export type ListingPriceLevel = ValueOf<typeof ListingPriceLevel>;

export const SelectionType = {
  /** Every listing but the ids held. */
  AllSelect: 'ALL_SELECT',
  /** The ids held. */
  PartialSelect: 'PARTIAL_SELECT',
} as const;
export type SelectionType = ValueOf<typeof SelectionType>;

export const MY_LISTING_ISSUE_CODE = {
  COVER_PHOTO: 'missing_cover_photo',
  SUSPENDED_PHOTO: 'photo_suspended',
  MISSING_REQUIRED_FIELDS: 'missing_required_fields',
  LOW_QUALITY_SCORE: 'low_quality_score',
  MISSING_POSTAL_CODE_FIELD: 'missing_postal_code_field',
} as const;
export type ListingIssueCode = ValueOf<typeof MY_LISTING_ISSUE_CODE>;

/** The steps of the listing editor to which an issue leads. */
export const ListingCreationSteps = {
  Location: 'Location',
  Details: 'Details',
  Gallery: 'Gallery',
  Preview: 'Preview',
} as const;
export type ListingCreationStep = ValueOf<typeof ListingCreationSteps>;

// Ranks from the second to the last moderate one count as moderate, all others but the top as poor.
export const RANK_TOP = 1;
export const RANK_MODERATE_MIN = 2;
export const RANK_MODERATE_MAX = 50;
