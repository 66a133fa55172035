/*
 * Builds the use cases that write the answers of the details step to the listing, by handing names
 * and small functions to shared factories. Single answers go through setterOf, typed measures
 * through readingSetterOf with a reader, counts through stepperOf with a bounded step, and lists
 * through choicesOf or visibleOptionsOf. writerOf serves the answers that settle more than one
 * value: floor size, land area and air-conditioning. Land area also depends on the build profile,
 * because Thai units become square metres before they are written.
 */
import { BuildProfile } from '@core/env';
import { integerOf, numberOf } from '../state/numberOf';
import { readingSetterOf, setterOf } from '../state/setterOf';
import { writerOf } from '../state/writerOf';
import { choicesOf, visibleOptionsOf } from './choicesOf';
import { stepperOf } from './stepperOf';
import { thaiUnits } from './thaiUnits';

/** The first press on an empty field gives the least. */
const within = (least: number, most: number) => (count: number | null, by: 1 | -1) => {
  if (count === null) return least;
  // Both bounds hold: with 0 and 10, adding to 10 gives 10 and taking from 0 gives 0. A stored 12
  // drops to 10 when adding, but to 11 when taking away.
  return by > 0 ? Math.min(count + 1, most) : Math.max(count - 1, least);
};
const upTo10 = within(0, 10);
const upTo99 = within(0, 99);
/** A flat without a separate bedroom counts as -1, and 0 stands for nothing. */
const bedrooms = (count: number | null, by: 1 | -1) => within(-1, 10)(count || null, by) || by;

/**
 * The count skips 0 in both directions, because a result of 0 falls through to the direction
 * itself: 1 less one is 0 and becomes -1, and -1 plus one is 0 and becomes 1. An empty field or a
 * stored 0 goes to -1 whichever button is pressed.
 */
export const SetBedroomUseCase = stepperOf('unitDetailsBedrooms', 'updateBedroom', bedrooms);
export const SetBathroomUseCase = stepperOf('unitDetailsBathrooms', 'updateBathroom', upTo10);
export const SetExtraroomUseCase = stepperOf('unitDetailsExtrarooms', 'updateExtraroom', upTo10);
export const SetRoomTypeUseCase = setterOf('code', 'updateRoomType');
export const SetRoomSizeUseCase = readingSetterOf('size', 'updateRoomSize', integerOf);
export const SetHdbTypeUseCase = setterOf('code', 'updateHdbType');

interface Size {
  size?: string;
  unit?: string;
}
/**
 * Turns the arguments into the command that the writer receives, for floor size and land area
 * alike.
 */
const sizeOf = (id: string, { size, unit }: Size) => ({ id, size, unit });

/**
 * The unit is written only together with a size; clearing the size writes null for the unit, so
 * none is left behind without its number.
 */
export const SetFloorSizeUseCase = writerOf(sizeOf, (listings, { id, size, unit }) =>
  listings.updateFloorSize(id, integerOf(size), size ? unit : null),
);
export const SetFloorSizeLengthUseCase = readingSetterOf('length', 'updateFloorLength', integerOf);
export const SetFloorSizeWidthUseCase = readingSetterOf('width', 'updateFloorWidth', integerOf);

export const SetLandAreaUseCase = writerOf(sizeOf, (listings, { id, size, unit }, buildProfile) => {
  // Outside Thailand, or with no size to convert, the unit is written as it came. Acres are read
  // with numberOf and the other units with integerOf.
  if (buildProfile !== BuildProfile.Thailand || !size) {
    return listings.updateLandSize(id, unit === 'acre' ? numberOf(size) : integerOf(size), unit);
  }
  // A unit missing from the table gives undefined here, and the size is then written as undefined
  // instead of unconverted.
  const squareMetres = thaiUnits[unit ?? ''];
  const number = integerOf(size);
  // In Thailand 5 rai are written as 5 * 1600 = 8000 with the unit 'sqm'. A size that reads as 0
  // or null is passed on as it is, without the multiplication.
  return listings.updateLandSize(id, squareMetres && number && number * squareMetres, 'sqm');
});
export const SetLandAreaUnitUseCase = setterOf('unit', 'updateLandSizeUnit');
export const SetLandAreaLengthUseCase = readingSetterOf('length', 'updateLandLength', integerOf);
export const SetLandAreaWidthUseCase = readingSetterOf('width', 'updateLandWidth', integerOf);

/** "0" stands for no air-conditioning. */
const hasAircon = (code?: string | null) => (code ? code !== '0' : null);
/**
 * One answer gives two values: the hours as they came and a flag derived from them. "0" gives
 * false, another code gives true, and no answer gives null, so that "no" and "not answered" stay
 * apart.
 */
export const SetAirConUseCase = writerOf(
  (id: string, aircon?: string | null) => ({ id, aircon }),
  (listings, { id, aircon }) => listings.updateCentralAirconHours(id, aircon, hasAircon(aircon)),
);
/**
 * Read with numberOf, as acres are; the other typed measures here use integerOf.
 */
export const SetCeilingHeightUseCase = readingSetterOf(
  'ceilingHeight',
  'updateCeilingHeight',
  numberOf,
);
export const SetHighCeilingUseCase = setterOf('isHighCeiling', 'updateIsHighCeiling');
export const SetConditionUseCase = setterOf('condition', 'updateCondition');
export const SetElectricityPhaseUseCase = setterOf('phase', 'updateElectricityPhase');
export const SetElectricitySupplyUseCase = readingSetterOf(
  'supply',
  'updateElectricitySupply',
  integerOf,
);
export const SetFloorLevelUseCase = setterOf('floorLevel', 'updateFloorLevel');
export const SetFloorLoadingCapacityUseCase = readingSetterOf(
  'capacity',
  'updateFloorLoadingCapacity',
  integerOf,
);
export const SetFloorLoadingCategoryUseCase = setterOf('category', 'updateFloorLoadingCategory');
export const SetNumberOfFloorUseCase = setterOf('floor', 'updateNumberOfFloor');
export const SetRampUseCase = setterOf('ramp', 'updateRamp');
export const SetPropertyUseUseCase = choicesOf('unitDetailsPropertyUse', 'updatePropertyUse');

export const SetLiftCargoUseCase = stepperOf('unitDetailsLiftCargo', 'updateLiftCargo', upTo99);
export const SetLiftPassengerUseCase = stepperOf(
  'unitDetailsLiftTotalPassenger',
  'updateLiftTotalPassenger',
  upTo99,
);
export const SetLiftCapacityUseCase = readingSetterOf('capacity', 'updateLiftCapacity', integerOf);
export const SetParkingSpotsUseCase = stepperOf(
  'unitDetailsParkingSpots',
  'updateParkingSpots',
  upTo10,
);
export const SetParkingFeeUseCase = setterOf('fee', 'updateParkingFee');

export const SetFurnishingUseCase = setterOf('furnishing', 'updateFurnishing');
export const SetFurnishingDetailsUseCase = choicesOf(
  'unitDetailsFurnishingDetails',
  'updateFurnishingDetails',
);
/**
 * The unit features test shows how this differs from a plain write: asking for SOFA while LAMP
 * shows stores both.
 */
export const SetVisibleFurnishingOptionsUseCase = visibleOptionsOf(
  'visibleFurnishingOptions',
  'updateVisibleFurnishingOptions',
);
export const SetUnitFeaturesUseCase = choicesOf('unitDetailsFeatures', 'updateFeatures');
export const SetVisibleFeatureOptionsUseCase = visibleOptionsOf(
  'visibleFeatureOptions',
  'updateVisibleFeatureOptions',
);

export const SetUnitBlockUseCase = setterOf('block', 'updateAddressBlock');
export const SetUnitFloorUseCase = setterOf('floor', 'updateAddressFloor');
export const SetUnitNumberUseCase = setterOf('unit', 'updateAddressUnit');
export const SetMaskUnitNumberUseCase = setterOf('mask', 'updateMaskUnitNumber');

export const SetSellerResidencyUseCase = setterOf('residency', 'updateSellerResidency');
export const SetSellerEthnicUseCase = setterOf('ethnic', 'updateSellerEthnic');
export const SetQuotaEthnicUseCase = setterOf('hasQuotaEthnic', 'updateQuotaEthnic');
export const SetQuotaSprUseCase = setterOf('hasQuotaSpr', 'updateQuotaSpr');

/**
 * Starts at 1, not 0: the first press gives 1, and the minus button can't go below it.
 */
export const SetMaxTenantUseCase = stepperOf(
  'unitDetailsMaxTenants',
  'updateMaxTenants',
  within(1, 9),
);
export const SetTenantGenderUseCase = setterOf('gender', 'updateTenantGender');
export const SetTenantEligibilityUseCase = setterOf('tenantEligibility', 'updateTenantEligibility');
export const SetOwnerStayUseCase = setterOf('ownerStay', 'updateOwnerStays');
export const SetCookingRuleUseCase = setterOf('type', 'updateCookingType');
export const SetPetAllowedUseCase = setterOf('petAllowed', 'updatePetFriendly');
export const SetWifiIncludedUseCase = setterOf('wifiIncluded', 'updateWifiIncluded');
export const SetUtilitiesIncludedUseCase = setterOf('utilitiesIncluded', 'updateUtilitiesIncluded');
export const SetVisitorsAllowedUseCase = setterOf('visitorsAllowed', 'updateVisitorsAllowed');
