/*
 * Checks how endpoint templates become addresses: the environment goes in front of the host, and a
 * language segment appears for English alone. Each test gives its own configs to provideHost, from
 * which getConfigs reads them when an address is built.
 */
import { provideHost } from '@vd/base/host';
import { createUrl } from './createUrl';
import type { Endpoints } from './endpointMap';
import { getConfigs } from './getConfigs';

/**
 * The capitals show that the whole address ends in lower case.
 */
const template = 'https://<ENV>agents.example/<locale>Reports?Page=A';

test.each<[string, Partial<Endpoints>, string | undefined, string]>([
  ['production', { ENV_SELECT: 'Production' }, 'th', 'https://agents.example/reports?page=a'],
  ['staging', { ENV_SELECT: 'Staging' }, 'en', 'https://staging.agents.example/en/reports?page=a'],
  ['no language', { ENV_SELECT: 'Production' }, undefined, 'https://agents.example/reports?page=a'],
  [
    'a sandbox',
    { ENV_SELECT: 'Sandbox', SANDBOX_ENV: 'Box7' },
    'th',
    'http://box7.agents.example/reports?page=a',
  ],
])('builds an address for %s', (_, configs, locale, address) => {
  provideHost({
    configs: {
      getConfigs: () => ({ ...configs, WEB_HOST: template }),
    },
  });

  expect(createUrl('WEB_HOST')(locale)).toBe(address);
});

test('asks a service without a sandbox in the integration environment', () => {
  provideHost({
    configs: { getConfigs: () => ({ ENV_SELECT: 'Sandbox', NOVENTA_HOST: template }) },
  });

  // This key is on createUrl's list of services without a sandbox, so it keeps https and gets the
  // integration prefix.
  expect(createUrl('NOVENTA_HOST')()).toBe('https://integration.agents.example/reports?page=a');
  // These configs hold no template for this key.
  expect(createUrl('WEB_HOST')()).toBeUndefined();
});

test('reads the endpoints at each call', () => {
  // Made before the host has configs, which works because they are read only when bff is called.
  const bff = createUrl('BFF_API');
  provideHost({ configs: { getConfigs: (locale) => ({ BFF_API: `https://${locale}.example` }) } });

  expect([bff('en'), bff('th')]).toEqual(['https://en.example', 'https://th.example']);
  expect(getConfigs('th')).toEqual({ BFF_API: 'https://th.example' });
});
