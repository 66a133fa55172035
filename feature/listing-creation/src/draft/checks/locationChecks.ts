import { checkOf, nextOf } from '../state';
import * as validators from '../validation/locationValidators';
import { ValidatePostalCodeUseCase } from '../validation/ValidatePostalCodeUseCase';

export const [validatePropertyTypeAction, validatePropertyTypeResultAtom] = checkOf(
  validators.ValidatePropertyTypeUseCase,
);
export const [validatePropertySubTypeAction, validatePropertySubTypeResultAtom] = checkOf(
  validators.ValidatePropertySubTypeUseCase,
);
export const [validatePropertyUnitTypeAction, validatePropertyUnitTypeResultAtom] = checkOf(
  validators.ValidatePropertyUnitTypeUseCase,
);
export const [validateStateAction, validateStateResultAtom] = checkOf(
  validators.ValidateStateUseCase,
);
export const [validateTitleTypeAction, validateTitleTypeResultAtom] = checkOf(
  validators.ValidateTitleTypeUseCase,
);
export const [validateLandTitleTypeAction, validateLandTitleTypeResultAtom] = checkOf(
  validators.ValidateLandTitleTypeUseCase,
);
export const [validateCityAction, validateCityResultAtom] = checkOf(validators.ValidateCityUseCase);
export const [validateDistrictAction, validateDistrictResultAtom] = checkOf(
  validators.ValidateDistrictUseCase,
);
export const [validateHdbEstateAction, validateHdbEstateResultAtom] = checkOf(
  validators.ValidateHdbEstateUseCase,
);
export const [validateAreaAction, validateAreaResultAtom] = checkOf(validators.ValidateAreaUseCase);
export const [validateTenureAction, validateTenureResultAtom] = checkOf(
  validators.ValidateTenureUseCase,
);
export const [validateLeaseYearRemainingAction, validateLeaseYearRemainingResultAtom] = checkOf(
  validators.ValidateLeaseYearRemainingUseCase,
);
export const [validateStreetAction, validateStreetResultAtom] = checkOf(
  validators.ValidateStreetUseCase,
);
export const [validateLocationTextAction, validateLocationTextResultAtom] = checkOf(
  validators.ValidateLocationTextUseCase,
);
export const [validatePropertyNameAction, validatePropertyNameResultAtom] = checkOf(
  validators.ValidatePropertyNameUseCase,
);
export const [validateAlternatePropertyNameAction, validateAlternatePropertyNameResultAtom] =
  checkOf(validators.ValidateAlternatePropertyNameUseCase);
export const [validateCompletionYearAction, validateCompletionYearResultAtom] = checkOf(
  validators.ValidateCompletionYearUseCase,
);
export const [validatePostalCodeAction, validatePostalCodeResultAtom] =
  checkOf(ValidatePostalCodeUseCase);
export const [validateTownshipAction, validateTownshipResultAtom] = checkOf(
  validators.ValidateTownshipUseCase,
);
export const [validateTownshipTextAction, validateTownshipTextResultAtom] = checkOf(
  validators.ValidateTownshipTextUseCase,
);
export const [validateGoogleMapsPlusCodeAction, validateGoogleMapsPlusCodeResultAtom] = checkOf(
  validators.ValidateGoogleMapsPlusCodeUseCase,
);

export const locationChecks = [
  validatePropertyTypeAction,
  validatePropertySubTypeAction,
  validatePropertyUnitTypeAction,
  validateStateAction,
  validateTitleTypeAction,
  validateLandTitleTypeAction,
  validateCityAction,
  validateDistrictAction,
  validateHdbEstateAction,
  validateAreaAction,
  validateTenureAction,
  validateLeaseYearRemainingAction,
  validateStreetAction,
  validateLocationTextAction,
  validatePropertyNameAction,
  validateAlternatePropertyNameAction,
  validateCompletionYearAction,
  validatePostalCodeAction,
  validateTownshipAction,
  validateTownshipTextAction,
  validateGoogleMapsPlusCodeAction,
];
export const [nextActionAtom, nextActionResultAtom] = nextOf(locationChecks, false);
