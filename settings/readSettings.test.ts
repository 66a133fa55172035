import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { readSettings } from './readSettings';

test('.env.example lists every setting that is read', () => {
  const read = new Set<string>();
  const variables = new Proxy<Record<string, undefined>>(
    {},
    { get: (_, key) => void read.add(String(key)) },
  );
  readSettings(variables);
  const listed = readFileSync('.env.example', 'utf8').matchAll(/^# ([A-Z_]+)=/gm);

  expect([...read].sort()).toEqual(expect.arrayContaining(['CLIENT_ID', 'ORIGIN_LOGIN']));
  expect([...listed].map(([, key]) => key)).toEqual(expect.arrayContaining([...read]));
});

test('Expo takes each of them from a file, in which it refuses names that a shell obeys', () => {
  const { parseEnvFiles } = createRequire(require.resolve('expo/package.json'))('@expo/env');
  const file = join(mkdtempSync(join(tmpdir(), 'settings-')), '.env');
  writeFileSync(file, readFileSync('.env.example', 'utf8').replace(/^# (?=[A-Z_]+=)/gm, ''));

  expect(parseEnvFiles([file]).env).toMatchObject({ BUILD_PROFILE: 'sg', ENVIRONMENT: 'sandbox' });
});

test.each([
  [{ BUILD_PROFILE: 'xx' }, 'Unknown BUILD_PROFILE "xx". Known are sg, my, th, orl.'],
  [{ BUILD_PROFILE: 'toString' }, 'Unknown BUILD_PROFILE'],
  [
    { ENVIRONMENT: 'production', CLIENT_ID: '1' },
    /"production" needs .*: CLIENT_SECRET, ORIGIN_LOGIN/,
  ],
])('%j are no settings to start with', (variables, message) => {
  expect(() => readSettings(variables)).toThrow(message);
});

test('a build of the team of the second brand knows the hosts of each environment', () => {
  const settings = readSettings({
    BUILD_PROFILE: 'orl',
    ORIGIN_LOGIN: 'https://login.<ENV>example',
    ORIGIN_ORLENTA: 'https://core.<ENV>orlenta.example',
  });

  expect(settings.ENVIRONMENTS).toMatchObject({
    Production: { login: 'https://login.example', orlenta: 'https://core.orlenta.example' },
    Staging: {
      login: 'https://login.staging.example',
      orlenta: 'https://core.staging.orlenta.example',
    },
    Integration: {
      login: 'https://login.integration.example',
      orlenta: 'https://core.development.orlenta.example',
    },
  });
});

test('an app for agents holds no secret of the team, of test sites or of the other brand', () => {
  const secret = /_CLIENT_|^WEB_/;
  const variables = Object.fromEntries(
    readFileSync('.env.example', 'utf8')
      .match(/(?<=^# )[A-Z_]+(?==)/gm)
      ?.map((key) => [key, key.startsWith('ORIGIN_') ? 'https://a.example' : key]) ?? [],
  );
  const carried = (BUILD_PROFILE: string, FLAVOR: string) => {
    const given = { ...variables, BUILD_PROFILE, FLAVOR, ENVIRONMENT: 'production' };
    return Object.entries(readSettings(given)).flatMap(([key, value]) =>
      secret.test(key) && value ? key : [],
    );
  };

  expect(carried('sg', '')).toEqual([]);
  expect(carried('orl', '')).toEqual(['EXCHANGE_CLIENT_ID', 'EXCHANGE_CLIENT_SECRET']);
  expect(carried('my', 'internal')).toEqual([
    'PRODUCTION_CLIENT_ID',
    'PRODUCTION_CLIENT_SECRET',
    'WEB_USERNAME',
    'WEB_PASSWORD',
  ]);
});

test('what is given replaces what the sandbox brings', () => {
  const settings = readSettings({
    BUILD_PROFILE: 'th',
    SANDBOX_URL: 'http://10.0.0.5:4400',
    ORIGIN_MEDIA: 'https://media.example',
    SUPPORT_EMAIL: '',
  });

  expect(settings).toMatchObject({ COUNTRY: 'th', LOCALE: 'th', SUPPORT_EMAIL: '' });
  expect(settings.ORIGINS).toMatchObject({
    login: 'http://10.0.0.5:4400/login',
    media: 'https://media.example',
  });
});
