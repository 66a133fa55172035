import { checkOf, nextOf } from '../state';
import { ValidatePricePerAreaUseCase, ValidatePriceUseCase } from '../validation/priceValidators';

export const [validatePriceAction, validatePriceResultAtom] = checkOf(ValidatePriceUseCase);
export const [validatePricePerAreaAction, validatePricePerAreaResultAtom] = checkOf(
  ValidatePricePerAreaUseCase,
);

export const priceChecks = [validatePriceAction, validatePricePerAreaAction];
export const [nextActionAtom, nextActionResultAtom] = nextOf(priceChecks);
