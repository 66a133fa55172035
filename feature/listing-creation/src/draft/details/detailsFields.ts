/*
 * Turns the setters and validators of the details step into the atoms and checks that a screen
 * works with. Lists of options come from one shared set of references, checkOf makes a check and
 * its result out of a validator, and inputOf joins a setter with the check of its answer where
 * there is one. Some checks serve two inputs, and two inputs ask for the check of another answer
 * once they have written. The constants are built while the module loads, so a check must stand
 * above the inputs that take it.
 */
import { atom } from 'jotai';
import { listingAtom } from '../listingAtoms';
import { checkOf, recheck } from '../state/checkOf';
import { inputOf } from '../state/inputOf';
import * as validators from '../validation/detailsValidators';
import * as sizeValidators from '../validation/sizeValidators';
import { countsOf, entriesAtom, optionsOf } from './detailsReferences';
import * as setters from './detailsSetters';

// Rooms
export const bedroomAtom = countsOf('bedrooms');
export const [validateBedroomAction, validateBedroomResultAtom] = checkOf(
  validators.ValidateBedroomUseCase,
);
/**
 * Bedrooms are changed by presses of add and minus, not by a typed number. The count starts and
 * ends at -1 and passes over 0: from nothing, three adds give -1, 1 and 2.
 */
export const [setBedroomActionAtom, setBedroomResultAtom] = inputOf(
  setters.SetBedroomUseCase,
  validateBedroomAction,
);

/**
 * countsOf parses the codes into numbers, so that an option can be compared with the stored count;
 * the text '2' would not equal 2.
 */
export const bathroomAtom = countsOf('bathrooms');
export const [validateBathroomAction, validateBathroomResultAtom] = checkOf(
  validators.ValidateBathroomUseCase,
);
/**
 * Bathrooms do have a 0, unlike bedrooms: the first add gives 0, and adding stops at 10.
 */
export const [setBathroomActionAtom, setBathroomResultAtom] = inputOf(
  setters.SetBathroomUseCase,
  validateBathroomAction,
);

/**
 * Extra rooms may stay unanswered as far as this step is concerned: no check is handed over.
 */
export const [setExtraroomActionAtom, setExtraroomResultAtom] = inputOf(
  setters.SetExtraroomUseCase,
);

export const roomTypeAtom = optionsOf('roomTypes');
export const [validateRoomTypeAction, validateRoomTypeResultAtom] = checkOf(
  validators.ValidateRoomTypeUseCase,
);
export const [setRoomTypeActionAtom, setRoomTypeResultAtom] = inputOf(
  setters.SetRoomTypeUseCase,
  validateRoomTypeAction,
);

export const [validateRoomSizeAction, validateRoomSizeResultAtom] = checkOf(
  validators.ValidateRoomSizeUseCase,
);
/**
 * The size is kept in whole units, so '12.5' is written as 12.
 */
export const [setRoomSizeActionAtom, setRoomSizeResultAtom] = inputOf(
  setters.SetRoomSizeUseCase,
  validateRoomSizeAction,
);

export const hdbTypeAtom = optionsOf('hdbTypes');
export const [validateHdbTypeAction, validateHdbTypeResultAtom] = checkOf(
  validators.ValidateHdbTypeUseCase,
);
export const [setHdbTypeActionAtom, setHdbTypeResultAtom] = inputOf(
  setters.SetHdbTypeUseCase,
  validateHdbTypeAction,
);

// Sizes
const wait = 300;

const floorSizeUnitsAtom = optionsOf('floorareaUnits');
/**
 * Floor size has a single unit, the first of the list. It is undefined while the list is empty, so
 * a reader must allow for that.
 */
export const floorSizeUnitAtom = atom((get) => get(floorSizeUnitsAtom)[0]);
export const [validateFloorSizeAction, validateFloorSizeResultAtom] = checkOf(
  sizeValidators.ValidateFloorSizeUseCase,
);
/**
 * One check covers length and width together, and both inputs below take it, so a change to either
 * side judges the pair. It is separate from the check of the total floor size.
 */
export const [validateFloorSizeDimensionAction, validateFloorSizeDimensionResultAtom] = checkOf(
  sizeValidators.ValidateFloorSizeDimensionUseCase,
);
/**
 * An emptied size clears the unit along with the number, while '120.5' is written as 120. The
 * length and width inputs pass no wait.
 */
export const [setFloorSizeActionAtom, setFloorSizeResultAtom] = inputOf(
  setters.SetFloorSizeUseCase,
  validateFloorSizeAction,
  { wait },
);
export const [setFloorSizeLengthActionAtom, setFloorSizeLengthResultAtom] = inputOf(
  setters.SetFloorSizeLengthUseCase,
  validateFloorSizeDimensionAction,
);
export const [setFloorSizeWidthActionAtom, setFloorSizeWidthResultAtom] = inputOf(
  setters.SetFloorSizeWidthUseCase,
  validateFloorSizeDimensionAction,
);

const landAreaUnitsAtom = optionsOf('landareaUnits');
/**
 * Unlike floorSizeUnitAtom this gives the whole list, since the agent picks the unit of a land
 * area. Undefined means that there are no references, either not yet or because they failed; an
 * empty list means that they came without land units.
 */
export const landAreaUnitAtom = atom((get) =>
  get(entriesAtom).length > 0 ? get(landAreaUnitsAtom) : undefined,
);
export const [validateLandAreaAction, validateLandAreaResultAtom] = checkOf(
  sizeValidators.ValidateLandAreaUseCase,
);
/**
 * Shared by the length and width inputs of the land, in the same way as for the floor.
 */
export const [validateLandAreaDimensionAction, validateLandAreaDimensionResultAtom] = checkOf(
  sizeValidators.ValidateLandAreaDimensionUseCase,
);
/**
 * An emptied land size keeps its unit, unlike the floor size. In Thailand local units are
 * converted on writing: 2 rai are stored as 3200 sqm.
 */
export const [setLandAreaActionAtom, setLandAreaResultAtom] = inputOf(
  setters.SetLandAreaUseCase,
  validateLandAreaAction,
  { wait },
);
/**
 * The unit has no check of its own, hence undefined. The size is checked again after the write
 * because the same number can mean another area in a new unit; doing so earlier would judge it
 * with the old one.
 */
export const [setLandAreaUnitActionAtom, setLandAreaUnitResultAtom] = inputOf(
  setters.SetLandAreaUnitUseCase,
  undefined,
  { onWritten: recheck([validateLandAreaAction, validateLandAreaResultAtom]) },
);
export const [setLandAreaLengthActionAtom, setLandAreaLengthResultAtom] = inputOf(
  setters.SetLandAreaLengthUseCase,
  validateLandAreaDimensionAction,
);
export const [setLandAreaWidthActionAtom, setLandAreaWidthResultAtom] = inputOf(
  setters.SetLandAreaWidthUseCase,
  validateLandAreaDimensionAction,
);

// Where in the building
export const floorLevelAtom = optionsOf('floorLevels');
/**
 * From here to the masking of the unit number no input has a check, so these answers never hold
 * the agent back through one made here.
 */
export const [setFloorLevelActionAtom, setFloorLevelResultAtom] = inputOf(
  setters.SetFloorLevelUseCase,
);
export const [setNumberOfFloorActionAtom, setNumberOfFloorResultAtom] = inputOf(
  setters.SetNumberOfFloorUseCase,
);
export const [setUnitBlockActionAtom, setUnitBlockResultAtom] = inputOf(
  setters.SetUnitBlockUseCase,
);
export const [setUnitFloorActionAtom, setUnitFloorResultAtom] = inputOf(
  setters.SetUnitFloorUseCase,
);
export const [setUnitNumberActionAtom, setUnitNumberResultAtom] = inputOf(
  setters.SetUnitNumberUseCase,
);
export const [setMaskUnitNumberActionAtom, setMaskUnitNumberResultAtom] = inputOf(
  setters.SetMaskUnitNumberUseCase,
);

// Sellers and tenants
export const sellerResidenciesAtom = optionsOf('sellerResidencies');
export const [validateSellerResidencyAction, validateSellerResidencyResultAtom] = checkOf(
  validators.ValidateSellerResidencyUseCase,
);
/**
 * Declared before the residency input, which reads both constants as the module loads; moved below
 * it, they would throw a ReferenceError.
 */
export const [validateQuotaEthnicAction, validateQuotaEthnicResultAtom] = checkOf(
  validators.ValidateQuotaEthnicUseCase,
);
/** The ethnic quota counts as answered only with the residency. */
export const [setSellerResidencyActionAtom, setSellerResidencyResultAtom] = inputOf(
  setters.SetSellerResidencyUseCase,
  validateSellerResidencyAction,
  { onWritten: recheck([validateQuotaEthnicAction, validateQuotaEthnicResultAtom]) },
);

export const sellerEthnicitiesAtom = optionsOf('sellerEthnicities');
export const [setSellerEthnicActionAtom, setSellerEthnicResultAtom] = inputOf(
  setters.SetSellerEthnicUseCase,
);

/**
 * The ethnic quota's check thus runs from two places: from its own input and after a change of
 * residency.
 */
export const [setQuotaEthnicActionAtom, setQuotaEthnicResultAtom] = inputOf(
  setters.SetQuotaEthnicUseCase,
  validateQuotaEthnicAction,
);

export const [validateQuotaSprAction, validateQuotaSprResultAtom] = checkOf(
  validators.ValidateQuotaSprUseCase,
);
export const [setQuotaSprActionAtom, setQuotaSprResultAtom] = inputOf(
  setters.SetQuotaSprUseCase,
  validateQuotaSprAction,
);

export const [validateMaxTenantAction, validateMaxTenantResultAtom] = checkOf(
  validators.ValidateMaxTenantUseCase,
);
/**
 * The count runs from 1 to 9: the first add gives 1, and minus at 1 leaves it there.
 */
export const [setMaxTenantActionAtom, setMaxTenantResultAtom] = inputOf(
  setters.SetMaxTenantUseCase,
  validateMaxTenantAction,
);

export const tenantGenderAtom = optionsOf('tenantGenders');
export const [validateTenantGenderAction, validateTenantGenderResultAtom] = checkOf(
  validators.ValidateTenantGenderUseCase,
);
export const [setTenantGenderActionAtom, setTenantGenderResultAtom] = inputOf(
  setters.SetTenantGenderUseCase,
  validateTenantGenderAction,
);

export const cookingRuleAtom = optionsOf('cookingTypes');
/**
 * The house rules from cooking to tenant eligibility are written without a check.
 */
export const [setCookingRuleActionAtom, setCookingRuleResultAtom] = inputOf(
  setters.SetCookingRuleUseCase,
);
export const [setOwnerStayActionAtom, setOwnerStayResultAtom] = inputOf(
  setters.SetOwnerStayUseCase,
);
export const [setPetAllowedActionAtom, setPetAllowedResultAtom] = inputOf(
  setters.SetPetAllowedUseCase,
);
export const [setWifiIncludedActionAtom, setWifiIncludedResultAtom] = inputOf(
  setters.SetWifiIncludedUseCase,
);
export const [setUtilitiesIncludedActionAtom, setUtilitiesIncludedResultAtom] = inputOf(
  setters.SetUtilitiesIncludedUseCase,
);
export const [setVisitorsAllowedActionAtom, setVisitorsAllowedResultAtom] = inputOf(
  setters.SetVisitorsAllowedUseCase,
);
export const [setTenantEligibilityActionAtom, setTenantEligibilityResultAtom] = inputOf(
  setters.SetTenantEligibilityUseCase,
);

// Building
export const conditionAtom = optionsOf('conditions');
export const [validateConditionAction, validateConditionResultAtom] = checkOf(
  validators.ValidateConditionUseCase,
);
export const [setConditionActionAtom, setConditionResultAtom] = inputOf(
  setters.SetConditionUseCase,
  validateConditionAction,
);

export const [validateRampAction, validateRampResultAtom] = checkOf(validators.ValidateRampUseCase);
export const [setRampActionAtom, setRampResultAtom] = inputOf(
  setters.SetRampUseCase,
  validateRampAction,
);

/**
 * Judges the high ceiling answer for two inputs, the answer itself and the ceiling height below.
 */
export const [validateHighCeilingAction, validateHighCeilingResultAtom] = checkOf(
  validators.ValidateHighCeilingUseCase,
);
export const [setHighCeilingActionAtom, setHighCeilingResultAtom] = inputOf(
  setters.SetHighCeilingUseCase,
  validateHighCeilingAction,
);
/**
 * The height has no validator of its own. It takes the high ceiling's check, so that a new height
 * can change that result.
 */
export const [setCeilingHeightActionAtom, setCeilingHeightResultAtom] = inputOf(
  setters.SetCeilingHeightUseCase,
  validateHighCeilingAction,
);

export const floorLoadingCategoriesAtom = optionsOf('floorLoadingCategories');
export const [validateFloorLoadingCategoryAction, validateFloorLoadingCategoryResultAtom] = checkOf(
  validators.ValidateFloorLoadingCategoryUseCase,
);
export const [setFloorLoadingCategoryActionAtom, setFloorLoadingCategoryResultAtom] = inputOf(
  setters.SetFloorLoadingCategoryUseCase,
  validateFloorLoadingCategoryAction,
);
/**
 * Only the category of the floor loading is checked, not the capacity.
 */
export const [setFloorLoadingCapacityActionAtom, setFloorLoadingCapacityResultAtom] = inputOf(
  setters.SetFloorLoadingCapacityUseCase,
);

/** The uses that a kind of industrial property cannot have; others have no uses to choose from. */
const impossibleUses: Partial<Record<string, string[]>> = {
  FAC: ['FDIND', 'PRPB'],
  LIGHT: ['ASMB', 'KNIT', 'FDFAC', 'PROD', 'RPSR', 'CHEM'],
};
/**
 * The unfiltered list stays private, so that a screen gets only the uses that fit the property.
 */
const allPropertyUsesAtom = optionsOf('propertyUses');
export const propertyUsesAtom = atom((get) => {
  // With no draft or no sub type the key is '', which has no entry, so the result is the empty
  // list.
  const impossible = impossibleUses[get(listingAtom)?.propertySubType ?? ''];
  // An entry lists what to leave out, not what to offer. Of FDIND, ASMB and CHEM, a FAC property
  // is offered ASMB and CHEM, and a LIGHT one only FDIND. A sub type without an entry gets no uses
  // at all, so a new kind needs an entry here, even an empty one, before it shows choices.
  return impossible
    ? get(allPropertyUsesAtom).filter(({ code }) => !impossible.includes(code))
    : [];
});
export const [validatePropertyUseAction, validatePropertyUseResultAtom] = checkOf(
  validators.ValidatePropertyUseUseCase,
);
export const [setPropertyUseActionAtom, setPropertyUseResultAtom] = inputOf(
  setters.SetPropertyUseUseCase,
  validatePropertyUseAction,
);

// Services
export const airConditionerAtom = optionsOf('airConditioner');
/**
 * One answer fills two fields, the hours and whether there is central air conditioning: '24'
 * writes true, '0' false and '' null.
 */
export const [setAirConActionAtom, setAirConResultAtom] = inputOf(setters.SetAirConUseCase);

export const electricityPhaseAtom = optionsOf('electricityPhases');
export const [setElectricityPhaseActionAtom, setElectricityPhaseResultAtom] = inputOf(
  setters.SetElectricityPhaseUseCase,
);
export const [setElectricitySupplyActionAtom, setElectricitySupplyResultAtom] = inputOf(
  setters.SetElectricitySupplyUseCase,
);

export const [setLiftCargoActionAtom, setLiftCargoResultAtom] = inputOf(
  setters.SetLiftCargoUseCase,
);
/**
 * Passenger lifts are counted apart from cargo lifts, in another field of the draft.
 */
export const [setLiftPassengerActionAtom, setLiftPassengerResultAtom] = inputOf(
  setters.SetLiftPassengerUseCase,
);
export const [setLiftCapacityActionAtom, setLiftCapacityResultAtom] = inputOf(
  setters.SetLiftCapacityUseCase,
);

/**
 * Parsed into numbers like the room counts, as parking spots are also stored as a count.
 */
export const parkingSpotsAtom = countsOf('parkingSpaces');
export const [setParkingSpotsActionAtom, setParkingSpotsResultAtom] = inputOf(
  setters.SetParkingSpotsUseCase,
);
/**
 * The fee is independent of the number of spots: writing one does not ask for a check of the
 * other.
 */
export const [setParkingFeeActionAtom, setParkingFeeResultAtom] = inputOf(
  setters.SetParkingFeeUseCase,
);

// Furnishing
export const furnishingAtom = optionsOf('furnishings');
/**
 * Furnishing is checked, unlike the services above.
 */
export const [validateFurnishingAction, validateFurnishingResultAtom] = checkOf(
  validators.ValidateFurnishingUseCase,
);
export const [setFurnishingActionAtom, setFurnishingResultAtom] = inputOf(
  setters.SetFurnishingUseCase,
  validateFurnishingAction,
);
