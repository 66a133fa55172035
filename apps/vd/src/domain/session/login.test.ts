import { Config } from '@core/env';
import { AuthTokenRecord } from '@core/storage';
import { network } from '@platform/network';
import { defaultStore, deviceStorage } from '@platform/storage';
import type { AppStore } from '@vd/domain/AppStore';
import { launch, sandbox } from '@vd/domain/testing/sandbox';

let store: AppStore;
const onSuccess = jest.fn();
const onFailure = jest.fn();
const record = new AuthTokenRecord(defaultStore());

beforeEach(async () => {
  jest.clearAllMocks();
  record.delete();
  store = await launch();
});

const logIn = (username = 'mei@deskora.example', password = 'deskora') =>
  store.auth.login({ username, password, grant_type: 'password' }, onSuccess, onFailure);

const answerOf = (request: string, body: unknown, status = 200) =>
  sandbox.faults.order({ request, status, body });

const packageOf = (accountRule: object) => ({ id: 1001, webUser: { id: 501_001, accountRule } });

test('an agent logs in and still is when the app starts again', async () => {
  await logIn();

  expect(onSuccess.mock.calls).toEqual([[]]);
  const session = store.auth.data;
  expect(session?.user).toMatchObject({ agentId: 1001, firstName: 'Mei Lin' });
  expect(record.get()).toEqual({
    accessToken: session?.accessToken,
    refreshToken: session?.refreshToken,
  });
  expect(store.info.access_token).toBe(session?.accessToken);
  expect(JSON.parse((await deviceStorage.getItem('auth')) ?? '')).toEqual({ data: session });

  const next = await launch();
  expect([next.auth.data, next.profile.profileData.id]).toEqual([session, 1001]);
});

test.each<[string, () => unknown, unknown[]]>([
  [
    'the password is wrong',
    () => logIn(undefined, 'wrong'),
    [expect.objectContaining({ name: 'invalid_user_credential' })],
  ],
  [
    'the user is no agent',
    () => logIn('grace@deskora.example'),
    [{ name: 'user_is_not_an_agent' }],
  ],
  [
    'the service names no roles',
    () => {
      const tokens = { accessToken: 'a', refreshToken: 'r' };
      answerOf('/jwt/login', { ...tokens, user: { id: 1, agentId: 1, roles: null } });
      return logIn();
    },
    [{ name: 'user_is_not_an_agent' }],
  ],
  [
    'the service has another reason',
    () => {
      answerOf('/jwt/login', { errors: [{ name: 'LOCKED', message: 'Locked' }] });
      return logIn();
    },
    [{ name: 'LOCKED', message: 'Locked' }],
  ],
  [
    'the connection breaks',
    () => {
      sandbox.faults.order({ request: '/jwt/login', drop: true });
      return logIn();
    },
    [undefined],
  ],
  [
    'the profile cannot be loaded',
    () => {
      answerOf('/v3/agent', {}, 500);
      return logIn();
    },
    [],
  ],
  [
    'the account is that of a developer',
    () => {
      answerOf('/v3/agent', packageOf({ code: 'DEVELOPER' }));
      return logIn();
    },
    [{ name: 'unsupported_account_type' }],
  ],
])('nobody is logged in when %s', async (_, logIn, told) => {
  await logIn();

  expect(onFailure.mock.calls).toEqual([told]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(store.auth).toMatchObject({ data: null, isLoggedIn: false, isAccessTokenExpired: false });
  expect(store.auth.status).toMatchObject({ loading: false, success: false });
  expect(store.profile.profileData).toEqual({});
  expect(record.exist()).toBe(false);
});

test.each([
  [{ accountType: 'DEVELOPER', accountSubtype: 'DEVELOPER' }, false],
  [{ accountType: 'DEVELOPER', accountSubtype: 'AGENT' }, true],
  [{ accountType: 'NORMAL', accountSubtype: 'DEVELOPER' }, true],
])('in Thailand the app serves the account %j: %s', async (kind, isServed) => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  jest.replaceProperty(Config, 'SITE_ACCOUNT_TYPES', 'AGENCY,DEVELOPER');
  jest.replaceProperty(Config, 'SITE_ACCOUNT_SUBTYPES', 'DEVELOPER');
  answerOf('/v3/agent', packageOf({ code: 'PREMIUM', ...kind }));

  await logIn();

  expect(store.auth.isLoggedIn).toBe(isServed);
});

test('a second factor stands between the password and the session', async () => {
  await logIn('arjun@deskora.example');
  expect(onSuccess.mock.calls).toEqual([[true]]);
  expect([store.auth.data, record.exist()]).toEqual([null, false]);

  await store.auth.resendMfa('email');
  expect(store.auth.resendMfaStatus.success).toBe(true);

  const verify = (otp: string) =>
    store.auth.verifyOtp({
      otp,
      mfaType: 'email',
      successCallback: onSuccess,
      failureCallback: onFailure,
    });
  await verify('000000');
  expect(onFailure).toHaveBeenCalledWith(expect.objectContaining({ name: 'INVALID_GRANT' }));
  expect(store.auth.verifyOtpStatus).toMatchObject({ loading: false, success: false });

  await verify('123456');
  expect(store.auth.verifyOtpStatus.success).toBe(true);
  expect(store.auth.data?.user.firstName).toBe('Arjun');
  expect(onSuccess).toHaveBeenCalledTimes(2);
});

test('a login without a network is repeated when the agent asks for it', async () => {
  jest
    .spyOn(network, 'state')
    .mockResolvedValueOnce({ isConnected: false, isInternetReachable: false });

  await logIn();
  expect(store.auth.status.loading).toBe(false);
  expect(store.netinfo.isSnackbarVisible).toBe(true);
  expect([onSuccess, onFailure].flatMap(({ mock }) => mock.calls)).toEqual([]);

  const isLoggedIn = new Promise((resolve) => onSuccess.mockImplementation(resolve));
  store.netinfo.retry();
  await isLoggedIn;
  expect(store.auth.isLoggedIn).toBe(true);
});
