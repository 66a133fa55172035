import { atomWithResult, type Invoke } from '@core/usecase';
import type { Getter } from 'jotai';
import { NEVER, type Observable } from 'rxjs';
import { listingCreationIdAtom } from '../../base/parameterAtoms';

/** An atom with what a stream about the draft said last. Another draft starts with nothing. */
export const atomOfDraft = <T>(
  build: (draftId: string, invoke: Invoke, get: Getter) => Observable<T>,
) =>
  atomWithResult<T>((invoke, get) => {
    const draftId = get(listingCreationIdAtom);
    return draftId ? build(draftId, invoke, get) : NEVER;
  });
