import * as checks from '../../../draft/checks/priceChecks';
import { inputOf, integerOf, recheck, triggerOf, writerOf } from '../../../draft/state';
import { readingSetterOf, setterOf } from '../../../draft/state/setterOf';

interface Price {
  /** As typed. */
  price?: string;
  /** Whether it was taken over from the insights. */
  updateToPriceInsights?: boolean;
}

export const SetPriceUseCase = writerOf(
  (id: string, price: Price) => ({ id, ...price }),
  (listings, { id, price, updateToPriceInsights }) =>
    listings.updatePriceValue(id, integerOf(price), updateToPriceInsights),
);
export const SetPriceTypeUseCase = setterOf('type', 'updatePriceType');
export const SetMaintenanceFeeUseCase = readingSetterOf(
  'fee',
  'updatePriceMaintenanceFee',
  integerOf,
);

export const validatePriceActionAtom = triggerOf(checks.validatePriceAction);

export const [setPriceActionAtom, setPriceResultAtom] = inputOf(SetPriceUseCase, undefined, {
  wait: 300,
  onWritten: recheck(
    [checks.validatePriceAction, checks.validatePriceResultAtom],
    [checks.validatePricePerAreaAction, checks.validatePricePerAreaResultAtom],
  ),
});
export const [setPriceTypeActionAtom, setPriceTypeResultAtom] = inputOf(SetPriceTypeUseCase);
export const [setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom] =
  inputOf(SetMaintenanceFeeUseCase);
