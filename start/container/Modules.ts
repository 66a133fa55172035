import { EnvModule } from '@core/env';
import { HostNetworkModule } from '@core/host-network';
import { CoreIdentityModule } from '@core/identity';
import { type Container, createContainer } from '@core/injection';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { getDefaultStore } from 'jotai';
import { AppInitializerModule } from './AppInitializerModule';
import { StatsigModule } from './StatsigModule';

/** What the app is put together from. */
export const Modules = {
  list: [
    StatsigModule,
    EnvModule,
    HostNetworkModule,
    CoreIdentityModule,
    StorageModule,
    AppInitializerModule,
  ],

  /** The container of this run, from which the result atoms take their use cases as well. */
  install() {
    const container = createContainer();
    Modules.loadModules(container);
    setUpContainer(getDefaultStore(), container);
    return container;
  },

  loadModules(container: Container) {
    container.load(...Modules.list);
  },
};
