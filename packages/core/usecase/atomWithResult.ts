import type { Container } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import type { Result } from '@core/result';
import { type Atom, atom, type createStore } from 'jotai';
import { atomWithObservable } from 'jotai/utils';
import type { Observable } from 'rxjs';
import type { ObservableUseCase } from './ObservableUseCase';

type Store = ReturnType<typeof createStore>;
type Get = <V>(atom: Atom<V>) => V;
type Invoke = <P extends unknown[], T>(
  // biome-ignore lint/suspicious/noExplicitAny: the container fills the constructor, whatever it takes
  useCase: new (...parameters: any[]) => ObservableUseCase<P, T>,
  ...parameters: P
) => Observable<Result<T>>;

/** A new box for each agent, so that no result atom shows an agent what another one saw. */
const containerAtom = atom<{ container?: Container }>({});

/** Lets the result atoms of a store take their use cases from the container. */
export function setUpContainer(store: Store, container: Container) {
  const begin = () => store.set(containerAtom, { container });
  begin();
  AgentScope.add(begin);
}

/**
 * An atom with the newest result of a stream. `build` runs again when an atom that it read
 * changes, or the agent; the stream before is then dropped and the initial value shows again.
 */
export const atomWithResult = <T>(
  build: (invoke: Invoke, get: Get) => Observable<Result<T>>,
  { initialValue }: { initialValue?: Result<T> } = {},
): Atom<Result<T> | undefined> =>
  atomWithObservable<Result<T> | undefined>(
    (get) => {
      const { container } = get(containerAtom);
      return build((useCase, ...parameters) => {
        if (!container) throw new Error('Result atoms need setUpContainer first.');
        return container.get(useCase).invoke(...parameters);
      }, get);
    },
    { initialValue },
  );
