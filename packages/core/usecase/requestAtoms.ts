import { AgentScope } from '@core/lifecycle';
import type { LoadingResult, Result } from '@core/result';
import { type Atom, atom } from 'jotai';
import { filter, firstValueFrom, type Observable, Subject, takeUntil, takeWhile, tap } from 'rxjs';
import { containerAtom, type Invoke, invokerOf } from './containerAtom';
import { ownedAtom } from './ownedAtom';

export type Outcome<T = unknown> = Exclude<Result<T>, LoadingResult>;

const isOutcome = <T>(result: Result<T>): result is Outcome<T> => result.status !== 'loading';

/**
 * What an agent asks for, and the newest result of it: an action atom and a result atom.
 *
 * A request that is written to the action atom runs once and resolves with its outcome. The next one
 * takes its place; it then resolves with nothing. Null only clears the result. So it is with an answer
 * that comes when there is another owner: the next agent, unless said otherwise.
 */
export function requestAtoms<Request, T>(
  run: (invoke: Invoke, request: Request) => Observable<Result<T>>,
  ownerAtom: Atom<object> = containerAtom,
) {
  const resultAtom = ownedAtom<Result<T> | undefined>(ownerAtom, undefined);
  const requestAtom = ownedAtom<Request | null>(ownerAtom, null);
  const replaced = new Subject<void>();
  AgentScope.add(() => replaced.next());

  const actionAtom = atom(
    (get) => get(requestAtom),
    async (get, set, request: Request | null) => {
      replaced.next();
      set(requestAtom, request);
      if (request === null) {
        set(resultAtom, undefined);
        return undefined;
      }
      const owner = get(ownerAtom);
      const results = run(invokerOf(get), request).pipe(
        takeUntil(replaced),
        takeWhile(() => get(ownerAtom) === owner),
        tap((result) => set(resultAtom, result)),
        filter(isOutcome),
      );
      return firstValueFrom(results, { defaultValue: undefined });
    },
  );
  return [actionAtom, atom((get) => get(resultAtom))] as const;
}
