import type { FieldName, ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import {
  type AnswerForm,
  bedrooms,
  coded,
  codedOrNull,
  codes,
  filled,
  moment,
  yesNoOrNull,
} from './answerForms';

/** Where an answer stands in a listing of the service, and which flag shows it; none: always. */
export type AnswerPlace = readonly [
  path: string,
  field: FieldName & keyof ListingCreationEntity,
  flag?: keyof FieldsVisibility,
  form?: AnswerForm,
];

/** Answers that the agent may always change. */
export const openPlaces: readonly AnswerPlace[] = [
  ['unitDetails.configuration.bedrooms', 'unitDetailsBedrooms', 'isBedroomVisible', bedrooms],
  ['unitDetails.configuration.bathrooms', 'unitDetailsBathrooms', 'isBathroomVisible'],
  ['unitDetails.configuration.extrarooms', 'unitDetailsExtrarooms', 'isExtraroomVisible'],
  ['unitDetails.maxTenants', 'unitDetailsMaxTenants', 'isTenancyVisible'],
  ['unitDetails.tenantGender', 'unitDetailsTenantGender', 'isTenancyVisible'],
  ['unitDetails.ownerStays', 'unitDetailsOwnerStays', 'isTenancyVisible'],
  ['unitDetails.cookingType', 'unitDetailsCookingType', 'isTenancyVisible'],
  ['unitDetails.petFriendly', 'unitDetailsPetFriendly', 'isTenancyVisible'],
  ['unitDetails.wifiIncluded', 'unitDetailsWifiIncluded', 'isTenancyVisible'],
  ['unitDetails.utilitiesIncluded', 'unitDetailsUtilitiesIncluded', 'isTenancyVisible'],
  ['unitDetails.visitorsAllowed', 'unitDetailsVisitorsAllowed', 'isTenancyVisible'],
];

/** Answers that `commonSections` writes by rules of their own. */
export const ownPlaces: readonly AnswerPlace[] = [
  ['unitDetails.lift.cargo', 'unitDetailsLiftCargo'],
  ['unitDetails.lift.totalPassenger', 'unitDetailsLiftTotalPassenger'],
  ['unitDetails.lift.capacity', 'unitDetailsLiftCapacity'],
  ['unitDetails.tenantEligibility', 'unitDetailsTenantEligibility'],
];

/** Answers that the market's rules or the service's permissions can close. */
export const closablePlaces: readonly AnswerPlace[] = [
  ['dates.auction', 'datesAuction', 'isAuctionVisible', moment],
  ['dates.available', 'datesAvailable', 'isAvailabilityVisible', moment],
  ['cobroke', 'cobroke', 'isCobrokeVisible'],
  ['lease.code', 'leaseCode', 'isLeaseTermVisible', filled],
  ['lease.yearRemaining', 'leaseYearRemaining', 'isLeaseYearRemainingVisible', filled],
  ['developerName', 'developerName', 'isDeveloperNameVisible', filled],
  ['googleMapsPlusCode', 'googleMapsPlusCode', 'isGoogleMapsPlusCodeVisible', filled],

  ['price.type', 'priceType', undefined, filled],
  ['price.value', 'priceValue'],
  ['price.maintenanceFee', 'priceMaintenanceFee', 'isMaintenanceFeeVisible'],

  ['unitDetails.rentalType', 'unitDetailsRentalType', 'isRentalTypeVisible', filled],
  ['unitDetails.dimensions.floor.size', 'unitDetailsFloorSizeValue', 'isFloorSizeVisible'],
  ['unitDetails.dimensions.floor.unit', 'unitDetailsFloorSizeUom', 'isFloorSizeVisible', filled],
  ['unitDetails.dimensions.floor.length', 'unitDetailsFloorLengthValue', 'isFloorSizeVisible'],
  ['unitDetails.dimensions.floor.width', 'unitDetailsFloorWidthValue', 'isFloorSizeVisible'],
  ['unitDetails.dimensions.land.size', 'unitDetailsLandSizeValue', 'isLandAreaVisible'],
  ['unitDetails.dimensions.land.unit', 'unitDetailsLandSizeUom', 'isLandAreaVisible', filled],
  [
    'unitDetails.dimensions.land.length',
    'unitDetailsLandLengthValue',
    'isLandAreaDimensionVisible',
  ],
  ['unitDetails.dimensions.land.width', 'unitDetailsLandWidthValue', 'isLandAreaDimensionVisible'],
  ['unitDetails.dimensions.room.size', 'unitDetailsRoomSizeValue', 'isRoomSizeVisible'],

  ['unitDetails.electricity.supply', 'unitDetailsElectricitySupply', 'isElectricityVisible'],
  ['unitDetails.electricity.phase', 'unitDetailsElectricityPhase', 'isElectricityVisible'],
  ['unitDetails.titleType', 'titleType', 'isTitleTypeVisible', coded],
  ['unitDetails.landTitleType', 'landTitleType', 'isLandTitleTypeVisible', codedOrNull],
  ['unitDetails.furnishingDetails', 'unitDetailsFurnishingDetails', 'isFurnishingVisible', codes],
  ['unitDetails.features', 'unitDetailsFeatures', 'isUnitFeaturesVisible', codes],
  ['unitDetails.condition', 'unitDetailsCondition', 'isConditionVisible', filled],
  ['unitDetails.furnishing', 'unitDetailsFurnishing', 'isFurnishingVisible', filled],
  ['unitDetails.roomType', 'unitDetailsRoomType', 'isRoomTypeVisible', filled],

  [
    'unitDetails.floorLoadingCapacity',
    'unitDetailsFloorLoadingCapacity',
    'isBuildingDetailsVisible',
  ],
  [
    'unitDetails.floorLoadingCategory',
    'unitDetailsFloorLoadingCategory',
    'isBuildingDetailsVisible',
  ],
  ['unitDetails.propertyUse', 'unitDetailsPropertyUse', 'isPropertyUseVisible', codes],
  ['unitDetails.isHighCeiling', 'unitDetailsIsHighCeiling', 'isBuildingDetailsVisible'],
  ['unitDetails.ceilingHeight', 'unitDetailsCeilingHeight', 'isCeilingHeightVisible'],
  ['unitDetails.ramp', 'unitDetailsRamp', 'isBuildingDetailsVisible'],
  ['unitDetails.sellerEthnic', 'unitDetailsSellerEthnic', 'isSellerInfoVisible'],
  ['unitDetails.sellerResidency', 'unitDetailsSellerResidency', 'isSellerInfoVisible'],
  ['unitDetails.quotaEthnic', 'unitDetailsQuotaEthnic', 'isSellerInfoVisible'],
  ['unitDetails.quotaSpr', 'unitDetailsQuotaSpr', 'isQuotaSprVisible'],

  ['unitDetails.hdbTypeCode', 'unitDetailsHdbTypeCode', 'isHdbTypeVisible'],
  ['unitDetails.isBumiLot', 'bumiLot', 'isBumiLotVisible', yesNoOrNull],
  ['unitDetails.parkingSpots', 'unitDetailsParkingSpots', 'isParkingVisible'],
  ['unitDetails.floorLevel', 'unitDetailsFloorLevel', 'isFloorLevelVisible'],
  ['unitDetails.centralAircon', 'unitDetailsCentralAircon', 'isAirConVisible'],
  ['unitDetails.centralAirconHours', 'unitDetailsCentralAirconHours', 'isAirConVisible'],
  ['unitDetails.isAvailableNow', 'unitDetailsIsAvailableNow'],
  ['unitDetails.directionCode', 'direction', 'isDirectionVisible'],
];
