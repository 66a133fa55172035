import {
  AppInitializer,
  DatabaseInitializer,
  LocaleInitializer,
  MMKVInitializer,
  SentryInitializer,
} from '@core/app-initializer';
import { ContainerModule } from '@core/injection';
import { AnalyticsInitializer } from './AnalyticsInitializer';

export const AppInitializerModule = new ContainerModule(({ bind }) => {
  bind(AppInitializer).to(AnalyticsInitializer);
  bind(AppInitializer).to(DatabaseInitializer);
  bind(AppInitializer).to(SentryInitializer);
  bind(AppInitializer).to(MMKVInitializer);
  bind(AppInitializer).to(LocaleInitializer);
});
