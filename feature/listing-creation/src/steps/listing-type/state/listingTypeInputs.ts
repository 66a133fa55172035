import { atom } from 'jotai';
import * as checks from '../../../draft/checks/listingTypeChecks';
import * as setters from '../../../draft/listingTypeSetters';
import { inputOf } from '../../../draft/state';
import { leaseTermAtom } from './listingTypeOptions';

export const [setCategoryTypeActionAtom, setCategoryTypeResultAtom] = inputOf(
  setters.SetCategoryTypeUseCase,
);
export const [setListingTypeActionAtom, setListingTypeResultAtom] = inputOf(
  setters.SetListingTypeUseCase,
  checks.validateListingTypeAction,
);
export const [setRentalTypeActionAtom, setRentalTypeResultAtom] = inputOf(
  setters.SetRentalTypeUseCase,
  checks.validateRentalTypeAction,
);

export const [toggleAuctionDateActionAtom, toggleAuctionDateResultAtom] = inputOf(
  setters.ToggleAuctionDateUseCase,
);
export const [setAuctionDateActionAtom, setAuctionDateResultAtom] = inputOf(
  setters.SetAuctionDateUseCase,
  checks.validateAuctionDateAction,
);
export const [setAvailableDateActionAtom, setAvailableDateResultAtom] = inputOf(
  setters.SetAvailableDateUseCase,
  checks.validateAvailableDateAction,
  { isChecked: Boolean },
);

const [storeLeaseTermAtom, setLeaseTermResultAtom] = inputOf(setters.SetLeaseTermUseCase);
/** Takes the code of a term; the draft keeps its name, too. */
const setLeaseTermActionAtom = atom(null, (get, set, code: string) => {
  const term = get(leaseTermAtom).find((option) => option.code === code);
  set(storeLeaseTermAtom, { code, description: term?.description });
});

export { setLeaseTermActionAtom, setLeaseTermResultAtom };

export const [setCobrokeActionAtom, setCobrokeResultAtom] = inputOf(setters.SetCobrokeUseCase);
export const [setReferenceNumberActionAtom, setReferenceNumberResultAtom] = inputOf(
  setters.SetReferenceNumberUseCase,
);
