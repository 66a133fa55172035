import { sessionItem } from '@core/identity';
import { AgentScope } from '@core/lifecycle';
import { provideConfigs } from '@vd/shell/endpoints';
import { providePreferences } from '@vd/shell/locale/preferences';
import { logFailure } from '@vd/shell/logging';
import { provideRequestStores } from '@vd/shell/network';
import { persistFields } from '@vd/shell/utilities/persistFields';
import { configure, makeAutoObservable } from 'mobx';
import { AppState, keptFields } from './AppState';
import { Configs } from './configs/Configs';
import { Features } from './features/Features';
import { Netinfo } from './network/Netinfo';
import { Auth } from './session/Auth';

// Screens and requests write single fields of the stores as they go.
configure({ enforceActions: 'never' });

/** Every store of the main shell, each with the stores that it needs. */
export class AppStore {
  readonly appState = new AppState();
  readonly configs = new Configs(this.appState);
  readonly netinfo = new Netinfo();
  readonly auth = new Auth(this.appState);
  readonly profile = this.auth.profile;
  readonly features = new Features(this.auth, this.appState);

  /** Resolves once the stores have back what they kept. The first screen waits for it. */
  readonly ready = Promise.all([
    persistFields(this.appState, 'locale', keptFields(this.appState)),
    persistFields(this.configs, 'configs', ['configs']),
    persistFields(this.auth, sessionItem, ['data']),
    persistFields(this.profile, 'profile', ['profileData']),
  ]);

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    provideConfigs(this.configs);
    providePreferences(this.appState);
    provideRequestStores(this);
  }

  /** What the native layer is told of the session. */
  get info() {
    return { access_token: this.auth.data?.accessToken };
  }

  /** Forgets the agent: the stores in this order, then everything else that was kept for one. */
  clearStore() {
    this.profile.clear();
    this.auth.logout();
    this.netinfo.clear();
    this.appState.clear();
    this.features.clear();
    AgentScope.empty().catch((failure) => logFailure('forgetting the agent', failure));
  }
}

export const appStore = new AppStore();
