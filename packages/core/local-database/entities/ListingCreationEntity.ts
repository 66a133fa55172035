import { boolean, json, number, optional, optionalDate, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

type MediaId = number | string;

interface Medium {
  id: MediaId;
  caption?: string | null;
  statusCode?: string;
  suspReason?: string | null;
  appealComment?: string | null;
  appealSent?: boolean;
  /** Counts from 1. */
  sortOrder?: number;
  isCover?: boolean;
}

export interface ListingImage extends Medium {
  V150?: string;
  V350?: string;
  V550?: string;
  rotationAngle?: number;
  savedRotationAngle?: number;
}

export interface ListingVideo extends Medium {
  file?: string;
  embed_html?: string;
  thumb?: string;
  type?: string;
  width?: number;
  height?: number;
  convertedVideoUrls?: string[];
  isConverted?: boolean;
}

interface VideoCover {
  mediaType: 'video';
  id: MediaId;
}

/** Kept as it came: services and text fields give the same thing as a text or as a number. */
const textOrNumber = json<string | number>();

/** A listing that is being created or edited. A field without a value is null. */
export const listingCreationTableScheme = new Table('listing_creation', {
  // The listing on the service; none before the first save
  listingId: optional(number),
  listingVersion: optional(number),
  statusCode: optional(text),

  // Type of listing and lister
  listingTypeCode: optional(text),
  listingTypeSubTypeCode: optional(text),
  auctionDateToggled: optional(boolean),
  datesAuction: optionalDate,
  datesAvailable: optionalDate,
  unitDetailsIsAvailableNow: optional(boolean),
  leaseCode: optional(text),
  leaseText: optional(text),
  cobroke: optional(boolean),
  referenceNumber: optional(text),
  referenceNote: optional(text),
  listerName: optional(text),
  listerMobile: optional(text),
  listerPhone: optional(text),
  /** Addresses joined by commas. */
  listerEmail: optional(text),
  listerLineId: optional(text),
  listerLicense: optional(text),
  pendingFetchLicense: optional(boolean),

  // Project and property
  projectCategoryTypeCode: optional(text),
  projectId: textOrNumber,
  projectName: optional(text),
  projectIsVerified: optional(boolean),
  projectLocationId: textOrNumber,
  projectType: optional(text),
  projectLegacyId: textOrNumber,
  projectFloors: optional(number),
  projectDerivedInfoTotalFloors: optional(number),
  propertyType: optional(text),
  projectPropertyTypeText: optional(text),
  propertySubType: optional(text),
  projectPropertySubTypeText: optional(text),
  propertyUnitType: optional(text),
  propertyName: optional(text),
  alternatePropertyName: optional(text),
  locationText: optional(text),
  completionYear: textOrNumber,
  developerName: optional(text),
  tenure: optional(text),
  titleType: optional(text),
  landTitleType: optional(text),
  leaseYearRemaining: textOrNumber,
  /** "true", "false" or, for an agent who prefers not to say, "null". */
  bumiLot: optional(text),
  direction: optional(text),
  /** Codes joined by commas. */
  propertyFacilities: optional(text),

  // Location
  region: optional(text),
  state: optional(text),
  stateText: optional(text),
  city: optional(text),
  district: optional(text),
  area: optional(text),
  /** The code of a township, or "other" for the one in `townshipText`. */
  township: optional(text),
  townshipText: optional(text),
  /** True for a listing that lies in no township. */
  listingInTownship: optional(boolean),
  street: optional(text),
  streetNumber: optional(text),
  streetName: optional(text),
  country: optional(text),
  postalCode: optional(text),
  latitude: optional(number),
  longitude: optional(number),
  maskedLocation: optional(boolean),
  googleMapsPlusCode: optional(text),
  hdbEstate: optional(text),
  locationAddressBlock: optional(text),
  locationAddressFloor: optional(text),
  locationAddressUnit: optional(text),
  locationMaskUnitNumber: optional(boolean),

  // Unit
  unitDetailsRentalType: optional(text),
  unitDetailsRoomType: optional(text),
  unitDetailsRoomSizeValue: optional(number),
  /** -1 for a flat without a separate bedroom. */
  unitDetailsBedrooms: optional(number),
  unitDetailsBathrooms: optional(number),
  unitDetailsExtrarooms: optional(number),
  unitDetailsHdbTypeCode: optional(text),
  unitDetailsFloorSizeValue: optional(number),
  unitDetailsFloorSizeUom: optional(text),
  unitDetailsFloorWidthValue: optional(number),
  unitDetailsFloorLengthValue: optional(number),
  unitDetailsLandSizeValue: optional(number),
  unitDetailsLandSizeUom: optional(text),
  unitDetailsLandWidthValue: optional(number),
  unitDetailsLandLengthValue: optional(number),
  unitDetailsFloorLevel: optional(text),
  unitDetailsFurnishing: optional(text),
  // Codes joined by commas. An empty text is a list that was written and is empty.
  unitDetailsFurnishingDetails: optional(text),
  unitDetailsFeatures: optional(text),
  visibleFurnishingOptions: optional(text),
  visibleFeatureOptions: optional(text),
  unitDetailsPropertyUse: optional(text),
  unitDetailsCondition: optional(text),
  unitDetailsCentralAircon: optional(boolean),
  unitDetailsCentralAirconHours: optional(text),
  unitDetailsElectricitySupply: optional(number),
  unitDetailsElectricityPhase: optional(text),
  unitDetailsLiftCargo: optional(number),
  unitDetailsLiftTotalPassenger: optional(number),
  unitDetailsLiftCapacity: optional(number),
  unitDetailsIsHighCeiling: optional(boolean),
  unitDetailsCeilingHeight: optional(number),
  unitDetailsFloorLoadingCategory: optional(text),
  unitDetailsFloorLoadingCapacity: optional(number),
  unitDetailsRamp: optional(boolean),
  unitDetailsParkingSpots: optional(number),
  /** With its currency sign. */
  parkingFee: optional(text),

  // Tenants and sellers
  unitDetailsMaxTenants: optional(number),
  unitDetailsTenantGender: optional(text),
  unitDetailsTenantEligibility: optional(boolean),
  unitDetailsOwnerStays: optional(boolean),
  unitDetailsCookingType: optional(text),
  unitDetailsPetFriendly: optional(boolean),
  unitDetailsWifiIncluded: optional(boolean),
  unitDetailsUtilitiesIncluded: optional(boolean),
  unitDetailsVisitorsAllowed: optional(boolean),
  unitDetailsSellerResidency: optional(text),
  unitDetailsSellerEthnic: optional(text),
  unitDetailsQuotaSpr: optional(boolean),
  unitDetailsQuotaEthnic: optional(boolean),

  // Texts, in the agent's own brand and in the other, and what AI wrote of them
  primaryHeadlineText: optional(text),
  primaryHeadlineLocale: optional(text),
  primaryHeadlineBrand: optional(text),
  primaryDescriptionText: optional(text),
  primaryDescriptionLocale: optional(text),
  primaryDescriptionBrand: optional(text),
  secondaryHeadlineText: optional(text),
  secondaryHeadlineLocale: optional(text),
  secondaryHeadlineBrand: optional(text),
  secondaryDescriptionText: optional(text),
  secondaryDescriptionLocale: optional(text),
  secondaryDescriptionBrand: optional(text),
  attemptsMade: optional(number),
  /** The own texts that AI has rewritten for the other portal, and what it made of them; JSON. */
  rewrittenTexts: optional(text),
  remainingAttempts: optional(number),
  totalAttempts: optional(number),
  autofillApplied: optional(boolean),

  // Price, and how it compares
  priceType: optional(text),
  priceValue: optional(number),
  priceMaintenanceFee: optional(number),
  updatedPriceWithInsights: optional(boolean),
  loadPriceInsightCount: optional(number),
  priceInsightListingPrice: optional(number),
  /** The unit and the kind of offer that the figures are about. */
  priceInsightQuestion: optional(text),
  estimatedPrice: optional(number),
  similarListingsMedianPrice: optional(number),
  medianTransactedPrice: optional(number),
  lowestTransactedPrice: optional(number),
  highestTransactedPrice: optional(number),
  latestTransactedPrice: optional(number),
  latestTransactionDate: optional(text),

  // Media: of the listing, and of its project, from which the agent takes some in and leaves some out
  mediaCover: json<ListingImage | VideoCover | Record<string, unknown> | never[]>(),
  mediaExcluded: json<MediaId[]>(),
  mediaIncluded: json<MediaId[]>(),
  mediaListing: json<ListingImage[]>(),
  mediaProperty: json<ListingImage[]>(),
  mediaPropertyFloorplans: json<ListingImage[]>(),
  mediaListingFloorplans: json<ListingImage[]>(),
  mediaListingSiteplans: json<ListingImage[]>(),
  mediaListingVideos: json<ListingVideo[]>(),
  mediaListingVirtualTours: json<ListingVideo[]>(),

  listingEditPermissions: json<Record<string, boolean>>(),
  postedOnBrands: json<string[]>(),
});
export type ListingCreationEntity = EntityOf<typeof listingCreationTableScheme>;
