import { ListingTypeCodes } from '@vd/base/constants/listingCodes';
import type { ValueOf } from '@vd/base/constants/ValueOf';

/** The tabs of the slot lists. Links name them, in any letter case. */
export const ApexaAgentTabKeys = {
  Active: 'ACTIVE',
  Condo: 'CONDO',
  Hdb: 'HDB',
  Mrt: 'MRT',
  Transit: 'TRANSIT',
  NewLaunches: 'NEW_LAUNCHES',
  Others: 'OTHERS',
  CommBuilding: 'COMM_BUILDING',
  CommercialArea: 'COMMERCIAL_AREA',
  CommercialDistrict: 'COMMERCIAL_DISTRICT',
  CondoDistrict: 'CONDO_DISTRICT',
  IndustrialDistrict: 'INDUSTRIAL_DISTRICT',
  OfficeDistrict: 'OFFICE_DISTRICT',
  ResidentialArea: 'RESIDENTIAL_AREA',
  ResidentialDistrict: 'RESIDENTIAL_DISTRICT',
  RetailDistrict: 'RETAIL_DISTRICT',
} as const;
export type ApexaAgentTabKey = ValueOf<typeof ApexaAgentTabKeys>;

/** The placements that the rank of a listing suggests. The store takes them for tab keys. */
export const RankApexaAgentType = {
  Condo: ApexaAgentTabKeys.Condo,
  Hdb: ApexaAgentTabKeys.Hdb,
  NewLaunch: ApexaAgentTabKeys.NewLaunches,
  Others: ApexaAgentTabKeys.Others,
  Transit: ApexaAgentTabKeys.Transit,
} as const;
export type RankApexaAgentType = ValueOf<typeof RankApexaAgentType>;

/** A listing is prioritised under its own type. */
export const ListingPriorityTabKeys = {
  Sale: ListingTypeCodes.Sale,
  Rent: ListingTypeCodes.Rent,
} as const;
export type ListingPriorityTabKey = ValueOf<typeof ListingPriorityTabKeys>;

export const ManageBookingTabKeys = {
  Insights: 'INSIGHTS',
  ListingPriority: 'LISTING_PRIORITY',
  Extension: 'EXTENSION',
  Summary: 'SUMMARY',
} as const;
export type ManageBookingTabKey = ValueOf<typeof ManageBookingTabKeys>;

export const BookingDuration = {
  ThirtyDays: '30_DAYS',
  NinetyDays: '90_DAYS',
  HundredEightyDays: '180_DAYS',
} as const;
export type BookingDuration = ValueOf<typeof BookingDuration>;

/** The sections of the new launches. */
export const NewLaunchesKey = {
  NewLaunchCondo: 'NEW_LAUNCH_CONDO',
  NewLaunchCommBuilding: 'NEW_LAUNCH_COMM_BUILDING',
} as const;
export type NewLaunchesKey = ValueOf<typeof NewLaunchesKey>;

/** The slots for a kind of client or home instead of a place. */
export const ApexaAgentTypes = { Expat: 'EXPAT', Lux: 'LUX', Land: 'LAND' } as const;
