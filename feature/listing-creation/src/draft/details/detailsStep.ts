/*
 * Derives what the details step needs from the stored listing: the values and visibility flags for
 * its screen, the tracking event, and the checks that guard the way on. Nothing here writes to the
 * listing; answers come back through listingAtom, and the derived atoms follow. Visibility is
 * worked out per field and merged into detailsUIAtom, from which uiOf picks single values. The
 * event reads the listing on its own and formats some answers differently from the screen, so a
 * change to one doesn't reach the other.
 */
import { BuildProfile, marketOf } from '@core/env';
import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { type Atom, atom } from 'jotai';
import { stringToArray } from '../../data/payload/stringToArray';
import {
  isActiveListingAtom,
  isPastListingAtom,
  listingAtom,
  stepFactsAtom,
} from '../listingAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';
import { fieldVisibiltyFamily } from '../state/fieldVisibiltyFamily';
import { nextOf } from '../state/nextOf';
import { stepEventOf, yesOrNo } from '../state/stepEventOf';
import { minFloorSize } from '../validation/sizeValidators';
import * as fields from './detailsFields';

/** What the step shows. */
export const uiVisibilityAtom = atom((get) => {
  // One visible field is enough to show a whole section. some stops at the first visible name, so
  // later fields may not be read in that pass. That does no harm to updates: when the visible one
  // turns hidden, the atom is computed again and goes on to the next name.
  const shows = (...names: FieldName[]) => names.some((name) => get(fieldVisibiltyFamily(name)));
  // A short alias that lets the long list below read as "shows is.Something".
  const is = FieldName;
  // Section flags and field flags are separate: if bathrooms are the one visible room field,
  // isRoomVisible and isBathroomVisible are true while isBedroomVisible is false. Two entries
  // don't depend on field visibility. isNumberOfFloorEditable follows the project's verification
  // and is true as long as no listing is loaded, and unitNumberIsCheckable follows the market. The
  // floor dimensions share the field of the floor size, whereas the land dimensions have a field
  // of their own.
  return {
    isRoomVisible: shows(
      is.UnitDetailsRoomSizeValue,
      is.UnitDetailsBedrooms,
      is.UnitDetailsBathrooms,
      is.UnitDetailsExtrarooms,
    ),
    isBedroomVisible: shows(is.UnitDetailsBedrooms),
    isRoomTypeVisible: shows(is.UnitDetailsRoomType),
    isRoomSizeVisible: shows(is.UnitDetailsRoomSizeValue),
    isBathroomVisible: shows(is.UnitDetailsBathrooms),
    isExtraroomVisible: shows(is.UnitDetailsExtrarooms),
    isHdbTypeVisible: shows(is.UnitDetailsHdbTypeCode),
    isSizeVisible: shows(
      is.UnitDetailsFloorSizeValue,
      is.UnitDetailsLandSizeValue,
      is.UnitDetailsLandLengthValue,
    ),
    isFloorSizeVisible: shows(is.UnitDetailsFloorSizeValue),
    isFloorSizeDimensionVisible: shows(is.UnitDetailsFloorSizeValue),
    isLandAreaVisible: shows(is.UnitDetailsLandSizeValue),
    isLandAreaDimensionVisible: shows(is.UnitDetailsLandLengthValue),
    isLandAreaUnitVisible: shows(is.UnitDetailsLandSizeUom),
    isFloorLevelVisible: shows(is.UnitDetailsFloorLevel),
    isNumberOfFloorEditable: !get(listingAtom)?.projectIsVerified,
    isNumberOfFloorVisible: shows(is.ProjectFloors),
    isUnitNumberVisible: shows(
      is.LocationAddressBlock,
      is.LocationAddressFloor,
      is.LocationAddressUnit,
    ),
    isAddressBlockVisible: shows(is.LocationAddressBlock),
    isAddressFloorVisible: shows(is.LocationAddressFloor),
    isAddressUnitVisible: shows(is.LocationAddressUnit),
    unitNumberIsCheckable: marketOf(get(buildProfileAtom)) === BuildProfile.Malaysia,
    isSellerInfoVisible: shows(is.UnitDetailsSellerResidency),
    isTenancyVisible: shows(is.UnitDetailsMaxTenants),
    isTenantEligibilityVisible: shows(is.UnitDetailsTenantEligibility),
    isParkingVisible: shows(is.UnitDetailsParkingSpots),
    isParkingFeeVisible: shows(is.ParkingFee),
    isFurnishingVisible: shows(is.UnitDetailsFurnishing),
    isConditionVisible: shows(is.UnitDetailsCondition),
    isBuildingDetailsVisible: shows(
      is.UnitDetailsRamp,
      is.UnitDetailsIsHighCeiling,
      is.UnitDetailsFloorLoadingCategory,
      is.UnitDetailsFloorLoadingCapacity,
    ),
    isPropertyUseVisible: shows(is.UnitDetailsPropertyUse),
    isElectricityVisible: shows(is.UnitDetailsElectricityPhase),
    isLiftVisible: shows(is.UnitDetailsLiftCargo),
    isUnitFeaturesVisible: shows(is.UnitDetailsFeatures),
    isAirConVisible: shows(is.UnitDetailsCentralAircon),
    isMaskUnitNumberVisible: shows(is.LocationMaskUnitNumber),
  };
});

/** The floors of a known project are the project's. */
function numberOfFloor(listing: Partial<ListingCreationEntity>) {
  // For a verified project the agent's projectFloors is ignored, in step with
  // isNumberOfFloorEditable being false. The || turns a total of 0, null or undefined into a dash,
  // so 12 gives "12" and 0 gives "-". Using ?? instead would show "0" for an unknown height.
  if (listing.projectIsVerified) return String(listing.projectDerivedInfoTotalFloors || '-');
  // Gives undefined for an empty field, which leaves the screen without a value rather than with a
  // dash. A stored 0 still becomes "0", because ?. stops at null and undefined only.
  return listing.projectFloors?.toString();
}
/**
 * Drops blank entries for the screen, so "SOFA,,BED" becomes SOFA and BED. A field without a list
 * stays undefined instead of turning into an empty array. The tracking event below calls
 * stringToArray directly and keeps the blanks.
 */
const listOf = (codes?: string | null) => stringToArray(codes)?.filter(Boolean);

/** The step as its screen shows it. */
export const detailsUIAtom = atom((get) => {
  // Until the draft is loaded an empty object stands in, so the fields below read as undefined and
  // nothing throws. A consumer that needs real values has to wait, as the tests do by comparing
  // the id.
  const listing: Partial<ListingCreationEntity> = get(listingAtom) ?? {};
  // Looks a stored code up in its reference list. The result is undefined while the list is empty,
  // when the code isn't in it, or when no code is stored. The list is read with get during the
  // computation, so the atom depends on it and the description appears once the reference data
  // arrives.
  const descriptionOf = (
    optionsAtom: Atom<{ code: string; description: string }[]>,
    code?: string | null,
  ) => get(optionsAtom).find((option) => option.code === code)?.description;

  // The order of the spreads matters: the step facts come first and may be overridden by the keys
  // below, while the visibility flags come last and would win over a key of the same name. Coded
  // answers mostly appear twice, as the code and as its description. isActiveListing is also true
  // for past listings. Counts are passed on as stored, so a bedroom count of -1 arrives here
  // unchanged and the screen has to word it. uiOf takes its keys from this object.
  return {
    ...get(stepFactsAtom),
    isActiveListing: get(isActiveListingAtom) || get(isPastListingAtom),

    bedroom: listing.unitDetailsBedrooms,
    bathroom: listing.unitDetailsBathrooms,
    roomTypeCode: listing.unitDetailsRoomType,
    roomTypeDescription: descriptionOf(fields.roomTypeAtom, listing.unitDetailsRoomType),
    roomSize: listing.unitDetailsRoomSizeValue,
    extraroom: listing.unitDetailsExtrarooms,
    hdbTypeCode: listing.unitDetailsHdbTypeCode,
    hdbTypeDescription: descriptionOf(fields.hdbTypeAtom, listing.unitDetailsHdbTypeCode),

    floorSize: listing.unitDetailsFloorSizeValue,
    floorSizeMinValue: minFloorSize[marketOf(get(buildProfileAtom))],
    floorSizeWidth: listing.unitDetailsFloorWidthValue,
    floorSizeLength: listing.unitDetailsFloorLengthValue,
    landAreaUnit: listing.unitDetailsLandSizeUom,
    landArea: listing.unitDetailsLandSizeValue,
    landAreaWidth: listing.unitDetailsLandWidthValue,
    landAreaLength: listing.unitDetailsLandLengthValue,

    sellerResidency: listing.unitDetailsSellerResidency,
    sellerEthnicCode: listing.unitDetailsSellerEthnic,
    sellerEthnicDescription: descriptionOf(
      fields.sellerEthnicitiesAtom,
      listing.unitDetailsSellerEthnic,
    ),
    sellerQuotaEthnic: listing.unitDetailsQuotaEthnic,
    sellerQuotaSpr: listing.unitDetailsQuotaSpr,

    floorLevelCode: listing.unitDetailsFloorLevel,
    floorLevelDescription: descriptionOf(fields.floorLevelAtom, listing.unitDetailsFloorLevel),
    numberOfFloor: numberOfFloor(listing),
    addressBlock: listing.locationAddressBlock,
    addressFloor: listing.locationAddressFloor,
    addressUnit: listing.locationAddressUnit,
    isUnitNumberMasked: listing.locationMaskUnitNumber,

    maxTenant: listing.unitDetailsMaxTenants,
    tenantGenderCode: listing.unitDetailsTenantGender,
    tenantGenderDescription: descriptionOf(
      fields.tenantGenderAtom,
      listing.unitDetailsTenantGender,
    ),
    isOwnerStaying: listing.unitDetailsOwnerStays,
    cookingRuleCode: listing.unitDetailsCookingType,
    cookingRuleDescription: descriptionOf(fields.cookingRuleAtom, listing.unitDetailsCookingType),
    arePetsAllowed: listing.unitDetailsPetFriendly,
    isWifiIncluded: listing.unitDetailsWifiIncluded,
    areUtilitiesIncluded: listing.unitDetailsUtilitiesIncluded,
    areVisitorsAllowed: listing.unitDetailsVisitorsAllowed,
    tenantEligibility: listing.unitDetailsTenantEligibility,

    parking: listing.unitDetailsParkingSpots,
    parkingFee: listing.parkingFee,
    furnishing: listing.unitDetailsFurnishing,
    furnishingDetails: listOf(listing.unitDetailsFurnishingDetails),
    visibleFurnishingOptions: listing.visibleFurnishingOptions,
    visibleFeatureOptions: listing.visibleFeatureOptions,
    condition: listing.unitDetailsCondition,
    ramp: listing.unitDetailsRamp,
    isHighCeiling: listing.unitDetailsIsHighCeiling,
    ceilingHeight: listing.unitDetailsCeilingHeight,
    floorLoadingCategoryCode: listing.unitDetailsFloorLoadingCategory,
    floorLoadingCategoryDescription: descriptionOf(
      fields.floorLoadingCategoriesAtom,
      listing.unitDetailsFloorLoadingCategory,
    ),
    floorLoadingCapacity: listing.unitDetailsFloorLoadingCapacity,
    propertyUse: listOf(listing.unitDetailsPropertyUse),
    electricityPhase: listing.unitDetailsElectricityPhase,
    electricitySupply: listing.unitDetailsElectricitySupply,
    liftCargo: listing.unitDetailsLiftCargo,
    liftPassenger: listing.unitDetailsLiftTotalPassenger,
    liftCapacity: listing.unitDetailsLiftCapacity,
    unitFeatures: listOf(listing.unitDetailsFeatures),
    airCon: listing.unitDetailsCentralAirconHours,

    ...get(uiVisibilityAtom),
  };
});

/**
 * The keys are the names sent with the event, so renaming one changes the payload, not just this
 * code. yesOrNo keeps three states apart: true gives "yes", false gives "no" and null gives
 * undefined. Lists keep their blank entries, and codes are sent without their descriptions.
 * Air-conditioning is reported from the yes-or-no flag, whereas the screen shows the hours. Like
 * the screen, the event passes the bedroom count on as stored, including -1.
 */
export const detailsEventTrackingAtom = stepEventOf('select_unit_details', (listing) => ({
  bedroom: listing.unitDetailsBedrooms,
  bathroom: listing.unitDetailsBathrooms,
  extra_room: listing.unitDetailsExtrarooms,
  room_type: listing.unitDetailsRoomType,
  room_size: listing.unitDetailsRoomSizeValue,
  property_type: listing.projectPropertyTypeText,
  property_subtype: listing.projectPropertySubTypeText,
  HDB_type: listing.unitDetailsHdbTypeCode,
  max_tenants: listing.unitDetailsMaxTenants,
  allowed_gender: listing.unitDetailsTenantGender,
  owner_staying: yesOrNo(listing.unitDetailsOwnerStays),
  cooking_rule: listing.unitDetailsCookingType,
  pets: yesOrNo(listing.unitDetailsPetFriendly),
  accept_all_races: yesOrNo(listing.unitDetailsTenantEligibility),
  floor_size: listing.unitDetailsFloorSizeValue,
  land_area: listing.unitDetailsLandSizeValue,
  seller_residency: listing.unitDetailsSellerResidency,
  seller_ethnicity: listing.unitDetailsSellerEthnic,
  spr_quote_restriction: yesOrNo(listing.unitDetailsQuotaSpr),
  ethnic_quota_restriction: yesOrNo(listing.unitDetailsQuotaEthnic),
  floor_level: listing.unitDetailsFloorLevel,
  unit_number: listing.locationAddressUnit,
  unit_features: stringToArray(listing.unitDetailsFeatures),
  furnishing: listing.unitDetailsFurnishing,
  furnishing_features: stringToArray(listing.unitDetailsFurnishingDetails),
  condition: listing.unitDetailsCondition,
  ramps: yesOrNo(listing.unitDetailsRamp),
  high_ceiling: yesOrNo(listing.unitDetailsIsHighCeiling),
  floor_loading_category: listing.unitDetailsFloorLoadingCategory,
  floor_loading_capacity: listing.unitDetailsFloorLoadingCapacity,
  property_use: stringToArray(listing.unitDetailsPropertyUse),
  electricity_phase: listing.unitDetailsElectricityPhase,
  electricity_supply: listing.unitDetailsElectricitySupply,
  parking_spots: listing.unitDetailsParkingSpots,
  parking_fees: listing.parkingFee,
  cargo_lifts: listing.unitDetailsLiftCargo,
  passenger_lifts: listing.unitDetailsLiftTotalPassenger,
  lift_capacity: listing.unitDetailsLiftCapacity,
  airconditioning: yesOrNo(listing.unitDetailsCentralAircon),
}));

/** What must hold before the agent goes on. */
export const detailsChecks = [
  fields.validateBedroomAction,
  fields.validateBathroomAction,
  fields.validateRoomTypeAction,
  fields.validateRoomSizeAction,
  fields.validateHdbTypeAction,
  fields.validateFloorSizeAction,
  fields.validateFloorSizeDimensionAction,
  fields.validateLandAreaAction,
  fields.validateLandAreaDimensionAction,
  fields.validateSellerResidencyAction,
  fields.validateQuotaSprAction,
  fields.validateQuotaEthnicAction,
  fields.validateMaxTenantAction,
  fields.validateTenantGenderAction,
  fields.validateFurnishingAction,
  fields.validateRampAction,
  fields.validateHighCeilingAction,
  fields.validateFloorLoadingCategoryAction,
  fields.validatePropertyUseAction,
  fields.validateConditionAction,
];
/**
 * The first atom takes the callback that moves the agent on, and the second tells how the checks
 * went; the names depend on this order. In the step test a refusal sets the result to true and
 * leaves the callback uncalled. A new check holds the agent back here only once it is in the list
 * above; exporting it from the fields isn't enough.
 */
export const [nextActionAtom, nextActionResultAtom] = nextOf(detailsChecks);
