import { type Result, succeededOr } from '@core/result';
import { type Invoke, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import type { Observable } from 'rxjs';

/** Entries to choose from, which are fetched with each write of the first atom. */
export function catalogueAtoms<Entry>(
  fetch: (invoke: Invoke) => Observable<Result<{ data: Entry[] }>>,
) {
  const [triggerAtom, resultAtom] = requestAtoms((invoke, _: true) => fetch(invoke));
  const entriesAtom = atom((get) => succeededOr(get(resultAtom), undefined)?.data ?? []);
  const isLoadingAtom = atom((get) => get(resultAtom)?.status === 'loading');
  return [triggerAtom, resultAtom, entriesAtom, isLoadingAtom] as const;
}
