import { Config } from '@core/env';
import { provideHost } from '@vd/base/host';
import { getClientId, getHeader } from './clientHeaders';

test.each([
  ['Sandbox', 'test'],
  ['Staging', 'test'],
  ['Production', 'real'],
  ['Elsewhere', 'real'],
  [undefined, 'real'],
])('the services of %s know the app as %s', (ENV_SELECT, id) => {
  jest.replaceProperty(Config, 'CLIENT_ID', 'test');
  jest.replaceProperty(Config, 'PRODUCTION_CLIENT_ID', 'real');
  provideHost({
    configs: { getConfigs: (locale) => (locale === 'th' ? { ENV_SELECT } : undefined) },
  });

  expect(getClientId('th')).toBe(id);
  expect(getHeader('th')).toMatchObject({
    'Content-Type': 'application/x-www-form-urlencoded',
    'X-CLIENTID': id,
  });
});
