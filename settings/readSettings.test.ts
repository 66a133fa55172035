import { readFileSync } from 'node:fs';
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

test.each([
  [{ BUILD_PROFILE: 'xx' }, 'Unknown BUILD_PROFILE "xx". Known are sg, my, th, orl.'],
  [{ BUILD_PROFILE: 'toString' }, 'Unknown BUILD_PROFILE'],
  [{ ENV: 'production', CLIENT_ID: '1' }, /"production" needs .*: CLIENT_SECRET, ORIGIN_LOGIN/],
])('%j are no settings to start with', (variables, message) => {
  expect(() => readSettings(variables)).toThrow(message);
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
