import { Loading } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { openingAtom, reloadAtom } from '../base/flowAtom';
import { listingCreationIdAtom, listingIdParamAtom } from '../base/parameterAtoms';
import { LoadCurrentUserUseCase } from '../data/account/LoadCurrentUserUseCase';
import { LoadAuthTokenUseCase } from '../data/loading/LoadAuthTokenUseCase';
import { LoadBuildProfileUseCase } from '../data/loading/LoadBuildProfileUseCase';
import { LoadCreditSummaryUseCase } from '../data/loading/LoadCreditSummaryUseCase';
import { LoadListingCreationConfigUseCase } from '../data/loading/LoadListingCreationConfigUseCase';
import { LoadListingUseCase } from '../data/loading/LoadListingUseCase';

export { currentLocaleResultAtom } from '@core/locale';

const initialValue = Loading;

/**
 * The attempt to load what the wizard begins with. Writing to it begins the next one; after a
 * failure nothing else would.
 */
export const retryLoadingAtom = reloadAtom();

const preparedListingAtom = atomWithResult((invoke, get) => {
  get(openingAtom);
  get(retryLoadingAtom);
  return invoke(LoadListingUseCase, get(listingIdParamAtom));
});
const followedListingAtom = atomWithResult((invoke, get) => {
  get(retryLoadingAtom);
  const draftId = get(listingCreationIdAtom);
  return draftId ? invoke(LoadListingUseCase, get(listingIdParamAtom), draftId) : EMPTY;
});

/** The draft. What was prepared shows until the draft itself is followed. */
export const listingResultAtom = atom(
  (get) => get(followedListingAtom) ?? get(preparedListingAtom) ?? Loading,
);

export const currentUserResultAtom = atomWithResult(
  (invoke, get) => {
    get(retryLoadingAtom);
    return invoke(LoadCurrentUserUseCase);
  },
  { initialValue },
);

/** The fields of this market. */
export const listingCreationConfigAtom = atomWithResult(
  (invoke) => invoke(LoadListingCreationConfigUseCase),
  { initialValue },
);
export const buildProfileResultAtom = atomWithResult((invoke) => invoke(LoadBuildProfileUseCase), {
  initialValue,
});
export const authTokenResultAtom = atomWithResult((invoke) => invoke(LoadAuthTokenUseCase), {
  initialValue,
});

/** Asks again what the agent can spend, who may have got more credits meanwhile. */
export const loadCreditSummaryAtom = reloadAtom();

/** What the agent can spend, asked for anew at each opening. */
export const creditSummaryResultAtom = atomWithResult((invoke, get) => {
  get(openingAtom);
  get(retryLoadingAtom);
  get(loadCreditSummaryAtom);
  return invoke(LoadCreditSummaryUseCase);
});
