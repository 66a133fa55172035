import { Loading, type Result, succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import {
  BehaviorSubject,
  concatMap,
  filter,
  finalize,
  NEVER,
  type Observable,
  of,
  Subject,
  switchMap,
  tap,
} from 'rxjs';
import { listingCreationIdAtom } from '../../../base/parameterAtoms';
import type { Marketplace } from '../../../data/listings-wrapper/codes';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { detailsReferencesDataResultAtom } from '../../../draft/details';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { endPauses } from '../../../draft/state';
import { atomOfDraft } from '../../../draft/state/atomOfDraft';
import { checkTexts } from '../checkTexts';
import {
  GenerateAlternateDescriptionUseCase,
  GenerateDescriptionUseCase,
  LoadAttemptDetailUseCase,
} from './generationUseCases';

const loads = new BehaviorSubject<void>(undefined);
export const loadAttemptDetailActionAtom = atom(null, () => loads.next());

/** Whether it is known how many texts the agent may still have written. */
export const attemptDetailResultAtom = atomWithResult<Result>(
  (invoke, get) => {
    const draftId = get(listingCreationIdAtom);
    const agentId = succeededOr(get(currentUserResultAtom), undefined)?.id;
    if (!draftId || !agentId) return NEVER;
    return loads.pipe(switchMap(() => invoke(LoadAttemptDetailUseCase, draftId, agentId)));
  },
  { initialValue: Loading },
);

/** The portals for which texts are asked for. */
const generations = new Subject<Marketplace>();
export const generateDescriptionActionAtom = atom(null, (get) => {
  endPauses(); // what is typed already would count as written since, and stay
  generations.next(get(activeBrandTabAtom).activeBrand);
});

/**
 * The texts of the brand tab that is open at the press, written by AI, one after the other: those for the
 * other portal are made from the own ones. Whatever comes of it is checked at once. A press while they are
 * being written, or wait for it, costs no further attempt.
 */
export const generateDescriptionResultAtom = atomOfDraft<Result | undefined>(
  (draftId, invoke, get) => {
    const asked = new Set<Marketplace>();
    return generations.pipe(
      filter((brand) => !asked.has(brand)),
      tap((brand) => asked.add(brand)),
      concatMap((brand) => write(brand).pipe(finalize(() => asked.delete(brand)))),
    );

    function write(brand: Marketplace): Observable<Result | undefined> {
      const agentId = succeededOr(get(currentUserResultAtom), undefined)?.id;
      if (!agentId) return of(undefined);
      const isCounterpart = brand === get(activeBrandTabAtom).counterpartBrand;
      const references = succeededOr(get(detailsReferencesDataResultAtom), []);
      const results = isCounterpart
        ? invoke(GenerateAlternateDescriptionUseCase, draftId, agentId, brand)
        : invoke(GenerateDescriptionUseCase, draftId, agentId, references);
      return results.pipe(tap(({ status }) => status === 'loading' || checkTexts(!isCounterpart)));
    }
  },
);
