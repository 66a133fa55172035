import type { Result } from '@core/result';
import type { Atom, Getter } from 'jotai';
import { atomWithObservable } from 'jotai/utils';
import type { Observable } from 'rxjs';
import { containerAtom, type Invoke, invokerOf } from './containerAtom';

/**
 * An atom with what a stream said last. `build` runs again when an atom that it read changes, or
 * the agent; the stream before is then dropped and the initial value shows again. An atom that the
 * stream reads later, while it runs, only tells its value of that moment.
 */
export const atomWithResult = <T = Result>(
  build: (invoke: Invoke, get: Getter) => Observable<T>,
  { initialValue }: { initialValue?: T } = {},
): Atom<T | undefined> =>
  atomWithObservable<T | undefined>(
    (follow) => {
      const { read = follow } = follow(containerAtom);
      let get: Getter = follow;
      const stream = build(invokerOf(follow), (atom) => get(atom));
      get = read;
      return stream;
    },
    { initialValue },
  );
