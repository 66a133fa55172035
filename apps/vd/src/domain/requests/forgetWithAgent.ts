import { AgentScope } from '@core/lifecycle';
import { runInAction } from 'mobx';

/** Gives the fields their present values back when the agent logs out. */
export function forgetWithAgent<Store extends object>(store: Store, ...fields: (keyof Store)[]) {
  const initial = Object.fromEntries(fields.map((field) => [field, store[field]]));
  AgentScope.add(() => {
    runInAction(() => Object.assign(store, initial));
  });
}
