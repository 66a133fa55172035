import { Loading, type Result, succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { BehaviorSubject, exhaustMap, NEVER, of, Subject, switchMap, tap } from 'rxjs';
import { listingCreationIdAtom } from '../../../base/parameterAtoms';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { detailsReferencesDataResultAtom } from '../../../draft/details';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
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

const generations = new Subject<void>();
export const generateDescriptionActionAtom = atom(null, () => generations.next());

/**
 * The texts of the open brand tab, written by AI. Whatever comes of it is checked at once. A press
 * while they are being written costs no further attempt.
 */
export const generateDescriptionResultAtom = atomOfDraft<Result | undefined>(
  (draftId, invoke, get) =>
    generations.pipe(
      exhaustMap(() => {
        const agentId = succeededOr(get(currentUserResultAtom), undefined)?.id;
        if (!agentId) return of(undefined);
        const { isCounterpartActive, counterpartBrand } = get(activeBrandTabAtom);
        const references = succeededOr(get(detailsReferencesDataResultAtom), []);
        const results = isCounterpartActive
          ? invoke(GenerateAlternateDescriptionUseCase, draftId, agentId, counterpartBrand)
          : invoke(GenerateDescriptionUseCase, draftId, agentId, references);
        return results.pipe(
          tap(({ status }) => status === 'loading' || checkTexts(!isCounterpartActive)),
        );
      }),
    ),
);
