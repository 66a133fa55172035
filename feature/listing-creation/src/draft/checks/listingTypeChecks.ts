import { success } from '@core/result';
import { of } from 'rxjs';
import { checkBy, checkOf, nextOf } from '../state';
import * as validators from '../validation/listingTypeValidators';
import type { validatorOf } from '../validation/validatorOf';
import { accountAtom } from './accountAtom';

/** A check that asks more of companies than of single agents. */
const listerCheckOf = (validator: ReturnType<typeof validatorOf>) =>
  checkBy((draftId, invoke, get) => {
    const { isCorporate, isDeveloper } = get(accountAtom);
    return invoke(validator, draftId, isCorporate, isDeveloper);
  });

export const [validateListingTypeAction, validateListingTypeResultAtom] = checkOf(
  validators.ValidateListingTypeUseCase,
);
export const [validateRentalTypeAction, validateRentalTypeResultAtom] = checkOf(
  validators.ValidateRentalTypeUseCase,
);
export const [validateAvailableDateAction, validateAvailableDateResultAtom] = checkOf(
  validators.ValidateAvailableDateUseCase,
);
export const [validateAuctionDateAction, validateAuctionDateResultAtom] = checkOf(
  validators.ValidateAuctionDateUseCase,
);
export const [validateListerLicenseAction, validateListerLicenseResultAtom] = listerCheckOf(
  validators.ValidateListerLicenseUseCase,
);
export const [validateListerNameAction, validateListerNameResultAtom] = listerCheckOf(
  validators.ValidateListerNameUseCase,
);
export const [validateListerMobileAction, validateListerMobileResultAtom] = listerCheckOf(
  validators.ValidateListerMobileUseCase,
);
/** Only companies see the number. An agent's own may come from the service in any form. */
export const [validateListerPhoneAction, validateListerPhoneResultAtom] = checkBy(
  (draftId, invoke, get) =>
    get(accountAtom).isCorporate
      ? invoke(validators.ValidateListerPhoneUseCase, draftId)
      : of(success()),
);
export const [validateListerEmailAction, validateListerEmailResultAtom] = listerCheckOf(
  validators.ValidateListerEmailUseCase,
);

export const listingTypeChecks = [
  validateListingTypeAction,
  validateRentalTypeAction,
  validateAvailableDateAction,
  validateAuctionDateAction,
  validateListerLicenseAction,
  validateListerNameAction,
  validateListerMobileAction,
  validateListerPhoneAction,
  validateListerEmailAction,
];
export const [nextActionAtom, nextActionResultAtom] = nextOf(listingTypeChecks);
