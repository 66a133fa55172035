import type { Result } from '@core/result';
import { agentAtom, type Invoke, ownedAtom, requestAtoms } from '@core/usecase';
import { atom, type Getter } from 'jotai';
import type { Observable } from 'rxjs';

/** Another object for each opening of the wizard. */
export const openingAtom = agentAtom<object>({});

/** Returns the question whether the listing that is open now still is: another opening ends that. */
export function watchOpening(get: Getter) {
  const opening = get(openingAtom);
  return () => get(openingAtom) === opening;
}

/** Keeps a value until the wizard is opened again, or by another agent. */
export const flowAtom = <T>(initialValue: T) => ownedAtom(openingAtom, initialValue);

/** `requestAtoms` whose answers are dropped as soon as the wizard is opened again. */
export const flowRequestAtoms = <Request, T>(
  run: (invoke: Invoke, request: Request) => Observable<Result<T>>,
) => requestAtoms(run, openingAtom);

/** Whatever reads it is loaded again each time it is written to. */
export function reloadAtom() {
  const loadsAtom = flowAtom(1);
  return atom(
    (get) => get(loadsAtom),
    (get, set) => set(loadsAtom, get(loadsAtom) + 1),
  );
}
