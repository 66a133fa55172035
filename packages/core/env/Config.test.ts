import { buildSettings } from '@platform/settings';

const origins = buildSettings.ORIGINS;
const ENVIRONMENTS = {
  Production: { ...origins, login: 'https://login.example' },
  Staging: { ...origins, login: 'https://login.staging.example' },
  Integration: origins,
};
const team = { FLAVOR: 'internal', ENVIRONMENTS, CLIENT_ID: 'test', PRODUCTION_CLIENT_ID: 'real' };

test.each([
  ['Production', 'real', 'https://login.example', team],
  ['Production', 'test', 'https://login.example', { ...team, PRODUCTION_CLIENT_ID: '' }],
  ['Staging', 'test', 'https://login.staging.example', team],
  ['Production', 'test', origins.login, { ...team, FLAVOR: '' }],
] as const)('with %s chosen, the app is the client "%s" at %s', (chosen, id, login, settings) => {
  jest.resetModules();
  jest.doMock('@platform/settings', () => ({ buildSettings: { ...buildSettings, ...settings } }));
  require('./DebugApiEnvironmentRecord').DebugApiEnvironmentRecord.set(chosen);

  const { Config } = require('./Config');

  expect([Config.ORIGINS.login, Config.CLIENT_ID]).toEqual([login, id]);
});
