import type { ListingCreationEntity, ReferenceDataEntity } from '@core/local-database';
import { shortDate } from './shortDate';

/** The reference tables by which the codes of a listing are read. */
export const describingTables = [
  'listingTypes',
  'rentalTypes',
  'leaseTerms',
  'priceTypes',
  'propertySubtypes',
  'unitTypes',
  'tenures',
  'directions',
  'titleTypes',
  'landTitleTypes',
  'roomTypes',
  'hdbTypes',
  'floorLevels',
  'furnishings',
  'furnishingDetails',
  'unitFeatures',
  'amenities',
  'propertyUses',
  'conditions',
  'tenantGenders',
  'cookingTypes',
  'sellerResidencies',
  'sellerEthnicities',
] as const;
type Table = (typeof describingTables)[number];

/** All that a draft says of a listing, line by line, for an AI to write from. */
export function constructGenerateListingDetails({
  listing,
  references,
}: {
  listing: ListingCreationEntity;
  references: Pick<ReferenceDataEntity, 'type' | 'code' | 'description'>[];
}) {
  const named = (table: Table, code: string | null) =>
    references.find((it) => it.type === table && it.code === code)?.description ?? code;
  const allNamed = (table: Table, codes: string | null) => {
    const given = codes?.split(',').map((code) => code.trim()) ?? [];
    return given.flatMap((code) => named(table, code) || []).join(', ');
  };

  const details = {
    'Listing Type': named('listingTypes', listing.listingTypeCode),
    'Rental Type': named('rentalTypes', listing.unitDetailsRentalType),
    'Available From': shortDate(listing.datesAvailable),
    'Lease Term': named('leaseTerms', listing.leaseCode),
    Price: listing.priceValue,
    'Price Type': named('priceTypes', listing.priceType),
    'Monthly Maintenance Fee': listing.priceMaintenanceFee,
    'Parking Fee': listing.parkingFee,
    'Property Name': listing.propertyName ?? listing.projectName,
    'Property Type': listing.projectPropertyTypeText,
    'Property Sub Type':
      listing.projectPropertySubTypeText ?? named('propertySubtypes', listing.propertySubType),
    'Property Unit Type': named('unitTypes', listing.propertyUnitType),
    Location: listing.locationText,
    Street: listing.streetName ?? listing.street,
    'Postal Code': listing.postalCode,
    Developer: listing.developerName,
    Tenure: named('tenures', listing.tenure),
    'Completion Year': listing.completionYear,
    Direction: named('directions', listing.direction),
    'Title Type': named('titleTypes', listing.titleType),
    'Land Title Type': named('landTitleTypes', listing.landTitleType),
    Bedrooms: bedrooms(listing.unitDetailsBedrooms),
    Bathrooms: listing.unitDetailsBathrooms,
    'Room Type': named('roomTypes', listing.unitDetailsRoomType),
    'HDB Type': named('hdbTypes', listing.unitDetailsHdbTypeCode),
    'Floor Size': size(listing.unitDetailsFloorSizeValue, listing.unitDetailsFloorSizeUom),
    'Land Size': size(listing.unitDetailsLandSizeValue, listing.unitDetailsLandSizeUom),
    'Room Size': listing.unitDetailsRoomSizeValue,
    'Floor Level': named('floorLevels', listing.unitDetailsFloorLevel),
    'Parking Spots': listing.unitDetailsParkingSpots,
    Furnishing: named('furnishings', listing.unitDetailsFurnishing),
    'Furnishing Details': allNamed('furnishingDetails', listing.unitDetailsFurnishingDetails),
    'Unit Features': allNamed('unitFeatures', listing.unitDetailsFeatures),
    'Property Facilities': allNamed('amenities', listing.propertyFacilities),
    'Property Uses': allNamed('propertyUses', listing.unitDetailsPropertyUse),
    Condition: named('conditions', listing.unitDetailsCondition),
    'Central Air Conditioning': yesOrNo(listing.unitDetailsCentralAircon),
    'Maximum Tenants': listing.unitDetailsMaxTenants,
    'Allowed Tenant Gender': named('tenantGenders', listing.unitDetailsTenantGender),
    'Cooking Rules': named('cookingTypes', listing.unitDetailsCookingType),
    'Pets Allowed': yesOrNo(listing.unitDetailsPetFriendly),
    'Wifi Included': yesOrNo(listing.unitDetailsWifiIncluded),
    'Utilities Included': yesOrNo(listing.unitDetailsUtilitiesIncluded),
    'Visitors Allowed': yesOrNo(listing.unitDetailsVisitorsAllowed),
    'Owner Stays': yesOrNo(listing.unitDetailsOwnerStays),
    'Seller Residency': named('sellerResidencies', listing.unitDetailsSellerResidency),
    'Seller Ethnicity': named('sellerEthnicities', listing.unitDetailsSellerEthnic),
    'Reference Note': listing.referenceNote,
  };
  return Object.entries(details)
    .filter(([, value]) => value !== null && value !== undefined && value !== '')
    .map(([label, value]) => `${label}: ${value}`)
    .join('\n');
}

/** A flat without a separate bedroom is kept as -1. */
const bedrooms = (count: number | null) => (count === 0 || count === -1 ? 'Studio' : count);

const size = (value: number | null, unit: string | null) =>
  value !== null && unit ? `${value} ${unit}` : value;

/** Nothing for a question that the agent has not answered. */
const yesOrNo = (answer: boolean | null) => (answer === null ? null : answer ? 'Yes' : 'No');
