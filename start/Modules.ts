import {
  AppInitializer,
  DatabaseInitializer,
  LocaleInitializer,
  MMKVInitializer,
  SentryInitializer,
} from '@core/app-initializer';
import { EnvModule } from '@core/env';
import { HostNetworkModule } from '@core/host-network';
import { CoreIdentityModule } from '@core/identity';
import { type Container, ContainerModule, createContainer } from '@core/injection';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { StatsigClient } from '@platform/feature-flags';
import { getDefaultStore } from 'jotai';
import { AnalyticsInitializer } from './AnalyticsInitializer';

export const StatsigModule = new ContainerModule(({ bind }) => {
  bind(StatsigClient).toConstantValue(new StatsigClient());
});

export const AppInitializerModule = new ContainerModule(({ bind }) => {
  bind(AppInitializer).to(AnalyticsInitializer);
  bind(AppInitializer).to(DatabaseInitializer);
  bind(AppInitializer).to(SentryInitializer);
  bind(AppInitializer).to(MMKVInitializer);
  bind(AppInitializer).to(LocaleInitializer);
});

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
