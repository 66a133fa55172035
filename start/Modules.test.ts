import { AppInitializer } from '@core/app-initializer';
import { HttpClient } from '@core/http';
import { Modules } from './Modules';

test('the container puts the app together, each list in its order', () => {
  const container = Modules.install();

  expect(container.get(HttpClient)).toBe(container.get(HttpClient));
  expect(container.getAll(AppInitializer).map((step) => step.constructor.name)).toEqual([
    'AnalyticsInitializer',
    'DatabaseInitializer',
    'SentryInitializer',
    'MMKVInitializer',
    'LocaleInitializer',
  ]);
});
