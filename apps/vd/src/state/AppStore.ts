import { provideConfigs } from '@vd/shell/endpoints';
import { providePreferences } from '@vd/shell/locale/preferences';
import { persistFields } from '@vd/shell/utilities/persistFields';
import { configure, makeAutoObservable } from 'mobx';
import { AppState, keptFields } from './AppState';
import { Configs } from './configs/Configs';

// Screens and requests write single fields of the stores as they go.
configure({ enforceActions: 'never' });

/** Every store of the main shell, each with the stores that it needs. */
export class AppStore {
  readonly appState = new AppState();
  readonly configs = new Configs(this.appState);

  /** Resolves once the stores have back what they kept. The first screen waits for it. */
  readonly ready = Promise.all([
    persistFields(this.appState, 'locale', keptFields(this.appState)),
    persistFields(this.configs, 'configs', ['configs']),
  ]);

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    provideConfigs(this.configs);
    providePreferences(this.appState);
  }

  /** Forgets the agent, in this order. */
  clearStore() {
    this.appState.clear();
  }
}

export const appStore = new AppStore();
