import { Loading, type Result } from '@core/result';
import { atom } from 'jotai';
import { of, Subject, switchMap } from 'rxjs';
import { endPauses } from '../../../draft/state';
import { atomOfDraft } from '../../../draft/state/atomOfDraft';
import { ValidatePriceUseCase } from '../../../draft/validation/priceValidators';
import { LoadPriceInsightUseCase } from './LoadPriceInsightUseCase';

const requests = new Subject<void>();

/** Asks for the insights of the price that is typed, also when the draft does not have it yet. */
export const loadPriceInsightActionAtom = atom(null, (_get, _set, _value?: unknown) => {
  endPauses();
  requests.next();
});

/** A request for a price that cannot be published counts as loading, and yet never begins. */
const neverBegun: Result = { ...Loading };

/** How the newest request went. */
export const priceInsightResultAtom = atomOfDraft<Result>((draftId, invoke) =>
  requests.pipe(
    switchMap(() => invoke(ValidatePriceUseCase, draftId)),
    switchMap(({ status }) =>
      status === 'success' ? invoke(LoadPriceInsightUseCase, draftId) : of(neverBegun),
    ),
  ),
);

export const isPriceInsightLoadingAtom = atom((get) => {
  const result = get(priceInsightResultAtom);
  return result?.status === 'loading' && result !== neverBegun;
});
