import * as checks from '../../../draft/checks/priceChecks';
import { inputOf, recheck, triggerOf } from '../../../draft/state';
import * as setters from './priceSetters';

export const validatePriceActionAtom = triggerOf(checks.validatePriceAction);

export const [setPriceActionAtom, setPriceResultAtom] = inputOf(
  setters.SetPriceUseCase,
  undefined,
  {
    wait: 300,
    onWritten: recheck(
      [checks.validatePriceAction, checks.validatePriceResultAtom],
      [checks.validatePricePerAreaAction, checks.validatePricePerAreaResultAtom],
    ),
  },
);
export const [setPriceTypeActionAtom, setPriceTypeResultAtom] = inputOf(
  setters.SetPriceTypeUseCase,
);
export const [setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom] = inputOf(
  setters.SetMaintenanceFeeUseCase,
);
