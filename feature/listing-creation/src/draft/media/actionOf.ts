import { Newest } from '@core/lifecycle';
import { failure, type Result } from '@core/result';
import { type Invoke, invokerOf } from '@core/usecase';
import { atom, type Getter } from 'jotai';
import { catchError, defer, lastValueFrom, type Observable, of, tap } from 'rxjs';
import { flowAtom, watchOpening } from '../../base/flowAtom';

/**
 * Something that the agent does in the gallery: an action atom, and an atom with what the newest
 * request has to say. Requests run side by side, and go on when the agent leaves the step. Each
 * resolves with its own outcome.
 */
export function actionOf<Value, T>(
  run: (invoke: Invoke, value: Value, get: Getter) => Observable<Result<T>>,
) {
  const resultAtom = flowAtom<Result<T> | undefined>(undefined);
  const requests = new Newest();

  const actionAtom = atom(null, (get, set, value: Value) => {
    const isNewest = requests.begin();
    const isStillOpen = watchOpening(get);
    const results = defer(() => run(invokerOf(get), value, get)).pipe(
      catchError((exception: unknown) => of(failure(exception))),
      tap((result) => isNewest() && isStillOpen() && set(resultAtom, result)),
    );
    return lastValueFrom(results);
  });
  return [actionAtom, atom((get) => get(resultAtom))] as const;
}
