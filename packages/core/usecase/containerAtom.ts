import type { Container } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import type { Result } from '@core/result';
import { atom, type createStore, type Getter } from 'jotai';
import type { Observable } from 'rxjs';
import type { ObservableUseCase } from './ObservableUseCase';

type Store = ReturnType<typeof createStore>;
export type Invoke = <P extends unknown[], T>(
  // biome-ignore lint/suspicious/noExplicitAny: the container fills the constructor, whatever it takes
  useCase: new (...parameters: any[]) => ObservableUseCase<P, T>,
  ...parameters: P
) => Observable<Result<T>>;

/** A new box for each agent, so that no atom shows an agent what another one saw. */
export const containerAtom = atom<{ container?: Container; read?: Getter }>({});

/** Lets the result atoms of a store take their use cases from the container. */
export function setUpContainer(store: Store, container: Container) {
  const begin = () => store.set(containerAtom, { container, read: store.get });
  begin();
  AgentScope.add(begin);
}

export function invokerOf(get: Getter): Invoke {
  const { container } = get(containerAtom);
  return (useCase, ...parameters) => {
    if (!container) throw new Error('Result atoms need setUpContainer first.');
    return container.get(useCase).invoke(...parameters);
  };
}
