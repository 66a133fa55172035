import { Loading, type Result } from '@core/result';
import { atomWithResult, type Invoke } from '@core/usecase';
import { atom, type Getter, useAtomValue, type WritableAtom } from 'jotai';
import type { Observable } from 'rxjs';

/** Written to, it asks again. */
export type Query<T> = WritableAtom<Result<T>, [], void>;

/** The answer to a query, asked anew whenever an atom that it reads changes. */
export function queryAtom<T>(
  build: (invoke: Invoke, get: Getter) => Observable<Result<T>>,
): Query<T> {
  const runAtom = atom(0);
  const resultAtom = atomWithResult<Result<T>>(
    (invoke, get) => {
      get(runAtom);
      return build(invoke, get);
    },
    { initialValue: Loading },
  );
  return atom(
    (get): Result<T> => get(resultAtom) ?? Loading,
    (_get, set) => set(runAtom, (run) => run + 1),
  );
}

export const statusOf = <T>(result: Result<T>) => ({
  data: result.status === 'success' ? result.data : undefined,
  isLoading: result.status === 'loading',
  error: result.status === 'failure' ? result.exception : undefined,
});

export const useQuery = <T>(query: Query<T>) => statusOf(useAtomValue(query));
