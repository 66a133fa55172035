import type { ListingCreationEntity } from '@core/local-database';

type Field = keyof ListingCreationEntity;

const houseRules = [
  'unitDetailsMaxTenants',
  'unitDetailsTenantGender',
  'unitDetailsOwnerStays',
  'unitDetailsCookingType',
  'unitDetailsPetFriendly',
  'unitDetailsWifiIncluded',
  'unitDetailsUtilitiesIncluded',
  'unitDetailsVisitorsAllowed',
] satisfies Field[];

const features = [
  'unitDetailsFurnishingDetails',
  'visibleFurnishingOptions',
  'unitDetailsFeatures',
  'visibleFeatureOptions',
] satisfies Field[];

/** What must be answered again when the whole unit or a room of it is let. */
export const answersOfRentalType = [
  'unitDetailsFloorSizeUom',
  'unitDetailsFloorSizeValue',
  'unitDetailsFloorWidthValue',
  'unitDetailsFloorLengthValue',
  ...houseRules,
  ...features,
] satisfies Field[];

const answersOfSaleOrRent = [
  'unitDetailsRentalType',
  'unitDetailsRoomType',
  'unitDetailsRoomSizeValue',
  'unitDetailsExtrarooms',
  'unitDetailsSellerResidency',
  'unitDetailsSellerEthnic',
  'unitDetailsQuotaSpr',
  'unitDetailsQuotaEthnic',
  ...houseRules,
  'unitDetailsTenantEligibility',
  ...features,
  'unitDetailsCondition',
  'unitDetailsFurnishing',
  'priceValue',
  'priceMaintenanceFee',
] satisfies Field[];

/** What must be answered again for another type of listing. */
export const answersOfListingType = ['datesAuction', ...answersOfSaleOrRent] satisfies Field[];

/** What the agent or a project has said of the place. */
export const answersOfLocation = [
  'region',
  'state',
  'stateText',
  'city',
  'district',
  'area',
  'township',
  'townshipText',
  'listingInTownship',
  'locationText',
  'hdbEstate',
  'street',
  'streetNumber',
  'streetName',
  'country',
  'postalCode',
  'latitude',
  'longitude',
  'propertyName',
  'alternatePropertyName',
  'completionYear',
  'developerName',
  'tenure',
  'titleType',
  'landTitleType',
  'leaseYearRemaining',
  'bumiLot',
  'direction',
  'propertyFacilities',
  'googleMapsPlusCode',
  'maskedLocation',
  'projectDerivedInfoTotalFloors',
  'propertyType',
  'propertySubType',
  'propertyUnitType',
  'projectId',
  'projectLocationId',
  'projectLegacyId',
] satisfies Field[];

/** What must be answered again for another category of property. */
export const answersOfCategory = [
  ...answersOfSaleOrRent,
  ...answersOfLocation,
  'projectFloors',
  'locationAddressBlock',
  'locationAddressFloor',
  'locationAddressUnit',
  'projectPropertyTypeText',
  'projectPropertySubTypeText',
  'unitDetailsBedrooms',
  'unitDetailsBathrooms',
  'unitDetailsHdbTypeCode',
  'unitDetailsLandSizeValue',
  'unitDetailsLandSizeUom',
  'unitDetailsFloorLevel',
  'unitDetailsRamp',
  'unitDetailsIsHighCeiling',
  'unitDetailsFloorLoadingCategory',
  'unitDetailsFloorLoadingCapacity',
  'unitDetailsPropertyUse',
  'unitDetailsElectricityPhase',
  'unitDetailsElectricitySupply',
  'unitDetailsLiftCargo',
  'unitDetailsLiftCapacity',
  'unitDetailsLiftTotalPassenger',
  'unitDetailsParkingSpots',
  'parkingFee',
  'unitDetailsCentralAircon',
  'unitDetailsCentralAirconHours',
  'priceInsightListingPrice',
  'estimatedPrice',
  'similarListingsMedianPrice',
  'medianTransactedPrice',
  'lowestTransactedPrice',
  'highestTransactedPrice',
  'latestTransactedPrice',
  'latestTransactionDate',
] satisfies Field[];
