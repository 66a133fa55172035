import { AgentScope } from '@core/lifecycle';
import type { LoadingResult, Result } from '@core/result';
import { atom } from 'jotai';
import { filter, firstValueFrom, type Observable, Subject, takeUntil, tap } from 'rxjs';
import { agentAtom } from './agentAtom';
import { type Invoke, invokerOf } from './containerAtom';

export type Outcome<T = unknown> = Exclude<Result<T>, LoadingResult>;

const isOutcome = <T>(result: Result<T>): result is Outcome<T> => result.status !== 'loading';

/**
 * What an agent asks for, and the newest result of it: an action atom and a result atom.
 *
 * A request that is written to the action atom runs once and resolves with its outcome. The next one
 * takes its place; it then resolves with nothing. Null only clears the result.
 */
export function requestAtoms<Request, T>(
  run: (invoke: Invoke, request: Request) => Observable<Result<T>>,
) {
  const resultAtom = agentAtom<Result<T> | undefined>(undefined);
  const requestAtom = agentAtom<Request | null>(null);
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
      const results = run(invokerOf(get), request).pipe(
        takeUntil(replaced),
        tap((result) => set(resultAtom, result)),
        filter(isOutcome),
      );
      return firstValueFrom(results, { defaultValue: undefined });
    },
  );
  return [actionAtom, atom((get) => get(resultAtom))] as const;
}
