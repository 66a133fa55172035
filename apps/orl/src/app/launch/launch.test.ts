import { errorReporter } from '@orl/base/analytics/errorReporter';
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { authenticate } from '@orl/domain/session/authenticate';
import { ensureSupportId } from '@orl/domain/session/ensureSupportId';
import { session } from '@orl/domain/session/signOut';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { Platform } from 'react-native';
import { FeatureToggle } from './Bootstrap';
import { CustomVersionChecker } from './CustomVersionChecker';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

const alert = jest.fn();
const configuration = 'my-pro-';

const configure = (members: object) =>
  fetch('http://localhost:4400/orlenta-assets', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(members),
  });

beforeEach(() => {
  session.invalidUser = false;
  alert.mockClear();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test.each([
  ['3.10', '3.9.5', true],
  ['3.9', '3.9.0', false],
  ['3.9.1', '3.10', false],
  ['soon', '1.0', false],
  [undefined, '1.0', false],
])('when %s is the oldest that works, %s is too old: %s', async (android, version, isOld) => {
  jest.replaceProperty(Application, 'version', version);
  await configure({ android: android ?? null });
  expect(await CustomVersionChecker.unsupported()).toBe(isOld);
});

test('the oldest version for Android locks out no iPhone', async () => {
  jest.replaceProperty(Application, 'version', '1.0');
  await configure({ android: '99.0' });
  expect(await CustomVersionChecker.unsupported()).toBe(true);
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(await CustomVersionChecker.unsupported()).toBe(false);
});

test('an app that cannot find out whether it is too old goes on', async () => {
  jest.replaceProperty(Application, 'version', '1.0');
  await configure({ android: '99.0' });
  sandbox.faults.order({ request: configuration, status: 404 });
  sandbox.faults.order({ request: configuration, drop: true });
  expect(await CustomVersionChecker.unsupported()).toBe(false);
  expect(await CustomVersionChecker.unsupported()).toBe(false);
  expect(await CustomVersionChecker.unsupported()).toBe(true);

  jest.replaceProperty(CustomVersionChecker, 'skipped', true);
  expect(await CustomVersionChecker.unsupported()).toBe(false);
});

test('the switches are always there once the file is', async () => {
  expect((await FeatureToggle()).featureFlag).toMatchObject({
    enableTrendwell: true,
    lcv2ProjectPhotosAppOrl: true,
  });

  await configure({ featureFlag: null });
  expect(await FeatureToggle()).toMatchObject({
    android: expect.any(String),
    featureFlag: { lcv2ProjectPhotosAppOrl: undefined },
  });

  sandbox.faults.order({ request: configuration, drop: true });
  await expect(FeatureToggle()).rejects.toThrow();
});

test('an agent is let in, and known to the crash reporter', async () => {
  const setUser = jest.spyOn(errorReporter, 'setUser');
  await signIn();

  expect(await authenticate(newClient(), alert)).toMatchObject({
    id: '1001',
    fullName: 'Farah Ismail',
    qlxId: 'Q1001',
    featureToggle: { isListingManagementV3AppEnabled: true },
  });

  const username = 'Farah Ismail';
  expect(setUser).toHaveBeenCalledWith({ id: '1001', email: 'farah@deskora.example', username });
  const stored = await StringifyAsyncStorage.getItem(StringifyAsyncStorage.KEY.user);
  expect(stored).toMatchObject({ id: '1001', fullName: { en_GB: username } });
});

const errors = [{ message: 'Expired', statusCode: 403, errors: ['EXPIRY_CUSTOMER'] }];

test.each([
  ['belongs to no agent', undefined, { isTold: true, isKept: true }],
  ['has expired', { status: 200, body: { data: null, errors } }, { isTold: true, isKept: false }],
  ['is refused', { status: 401 }, { isTold: false, isKept: false }],
])('who has a login that %s stays outside', async (_, fault, { isTold, isKept }) => {
  jest.spyOn(Application, 'restart').mockResolvedValue(undefined);
  await signIn(sandbox.world.agents[2]);
  if (fault) sandbox.faults.order({ request: 'graphql', ...fault });

  expect(await authenticate(newClient(), alert)).toBe(false);

  expect(alert).toHaveBeenCalledTimes(isTold ? 1 : 0);
  expect(!!(await AuthenticationHandler.getAuthCookie())).toBe(isKept);
});

test('without an answer nobody knows, and the login stays', async () => {
  await signIn();
  sandbox.faults.order({ request: 'graphql', drop: true });
  await expect(authenticate(newClient(), alert)).rejects.toThrow();

  const body = { data: null, errors: [{ message: 'A bad minute', statusCode: 500 }] };
  sandbox.faults.order({ request: 'graphql', status: 200, body });
  await expect(authenticate(newClient(), alert)).rejects.toThrow();

  sandbox.faults.order({ request: 'graphql', status: 200, body: { data: { viewer: null } } });
  await expect(authenticate(newClient(), alert)).rejects.toThrow('Missing user from response');
  expect(await AuthenticationHandler.getAuthCookie()).not.toBeNull();
});

test('a phone keeps its support id', async () => {
  const setUser = jest.spyOn(errorReporter, 'setUser');
  await ensureSupportId();
  await ensureSupportId();

  const [[first], [second]] = setUser.mock.calls as [[object], [object]];
  expect(first).toEqual({ id: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4/) });
  expect(second).toEqual(first);
});
