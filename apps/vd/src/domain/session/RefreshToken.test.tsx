import http from 'node:http';
import { Config } from '@core/env';
import { HostNetworkModule } from '@core/host-network';
import { HttpApi, HttpClient, UnauthorizedFailure } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { CoreIdentityModule, lostLogins } from '@core/identity';
import { createContainer } from '@core/injection';
import { pauses } from '@core/lifecycle/untilAnswered';
import { AuthTokenRecord, mmkvId } from '@core/storage';
import { defaultStore, deviceStorage } from '@platform/storage';
import { render, waitFor } from '@testing-library/react-native';
import { bffUrl } from '@vd/base/endpoints/urls';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { RequestFailure } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppStore } from '@vd/domain/AppStore';
import { performOnce } from '@vd/domain/requests/performOnce';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RefreshToken } from './RefreshToken';

let store: AppStore;
const onAutoLogout = jest.fn();

pauses.fill(0);

beforeEach(async () => {
  jest.restoreAllMocks();
  onAutoLogout.mockReset();
  store = await launchWithAgent();
  render(
    <StoreProvider value={store}>
      <RefreshToken onAutoLogout={onAutoLogout} />
    </StoreProvider>,
  );
});

const me = (number: number) =>
  NetworkService.get<{ agentId: number }>(`/users/me?${number}`, {}, {}, bffUrl('en'), '');
const seen = () =>
  sandbox.requests.map(({ line, status }) => `${line.split(/[/?]/).pop()} ${status}`);

test('requests with an expired token wait for one refresh and go out again in their order', async () => {
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'refresh-token', hold: true });
  // Each goes over a connection of its own, so they may arrive in another order.
  const sent: ReturnType<typeof me>[] = [];
  for (const number of [1, 2, 3]) {
    sent.push(me(number));
    while (store.auth.onRefreshTokenRequestsQueue.length < number) await new Promise(setImmediate);
  }
  const send = jest.spyOn(http, 'request');

  sandbox.faults.release();

  const replies = await Promise.all(sent);
  expect(replies.map(({ agentId }) => agentId)).toEqual([1001, 1001, 1001]);
  const paths = send.mock.calls.map(([options]) => Object(options).path);
  expect(paths).toEqual([1, 2, 3].map((number) => expect.stringContaining(`/users/me?${number}`)));
  expect(seen().sort()).toEqual([
    '1 200',
    '1 401',
    '2 200',
    '2 401',
    '3 200',
    '3 401',
    'refresh-token 200',
  ]);
  expect(new AuthTokenRecord(defaultStore()).get()?.accessToken).toBe(store.auth.data?.accessToken);
  expect(store.auth).toMatchObject({
    isAccessTokenExpired: false,
    onRefreshTokenRequestsQueue: [],
  });
});

test('a refusal that arrives after the refresh needs no second one', async () => {
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'users/me.1', hold: true });
  const late = me(1);
  await me(2);

  sandbox.faults.release();

  expect(await late).toMatchObject({ agentId: 1001 });
  expect(seen()).toEqual(['1 401', '2 401', 'refresh-token 200', '2 200', '1 200']);
});

test('a request that is refused twice fails', async () => {
  sandbox.faults.order({ request: 'users/me', status: 401, times: 2 });

  await expect(me(1)).rejects.toMatchObject({ response: { status: 401 } });

  expect(seen()).toEqual(['1 401', 'refresh-token 200', '1 401']);
  expect(store.auth.isLoggedIn).toBe(true);
});

test('a refresh that breaks off is sent again', async () => {
  sandbox.faults.order({ request: 'refresh-token', drop: true, times: 2 });
  sandbox.world.tokens.expire();

  expect(await me(1)).toMatchObject({ agentId: 1001 });

  expect(seen()).toEqual([
    '1 401',
    'refresh-token 0',
    'refresh-token 0',
    'refresh-token 200',
    '1 200',
  ]);
});

test.each([
  ['the names', { agentId: 1001 }],
  ['the user', undefined],
])('the agent stays known after a refresh that leaves out %s', async (_, user) => {
  const reply = { accessToken: 'a', refreshToken: 'r', user };
  sandbox.faults.order({ request: 'refresh-token', status: 200, body: reply });
  const onSuccess = jest.fn();

  await store.auth.refresh(undefined, onSuccess);

  expect(onSuccess).toHaveBeenCalledWith('a');
  expect(store.auth.data?.user).toMatchObject({
    agentId: 1001,
    email: 'mei@deskora.example',
    firstName: 'Mei Lin',
  });
});

test.each<[string, () => void, string[]]>([
  [
    'the refresh is refused',
    () => sandbox.faults.order({ request: 'refresh-token', status: 401 }),
    ['1 401', 'refresh-token 401'],
  ],
  [
    'the refresh token has run out',
    () => {
      const { data } = store.auth;
      if (data) store.auth.data = { ...data, refreshTokenExpiresAt: '2020-01-01T00:00:00Z' };
    },
    ['1 401'],
  ],
])('the agent is logged out when %s', async (_, order, requests) => {
  const replace = jest.spyOn(NavigationService, 'replace');
  const session = store.auth.data;
  order();
  sandbox.world.tokens.expire();

  const failure = await me(1).catch((reason) => reason);

  expect(NetworkService.isCancel(failure)).toBe(true);
  expect(seen()).toEqual(requests);
  expect(onAutoLogout).toHaveBeenCalledWith({
    eventPayLoad: expect.stringContaining(`${session?.accessTokenExpiresAt}`),
  });
  expect(replace).toHaveBeenCalledWith('LoginStack', {});
  expect(store.auth).toMatchObject({ data: null, hasEnded: true });
});

test.each([
  ['breaks off each time', { drop: true, times: 5 }, Array(5).fill('refresh-token 0')],
  ['meets a service that is down', { status: 503 }, ['refresh-token 503']],
  [
    'a shield or a hotspot turns away with a page of its own',
    { status: 403, body: '<!DOCTYPE html><title>Just a moment...</title>' },
    ['refresh-token 403'],
  ],
])('the login outlives a refresh that %s; the next request asks again', async (_, fault, sent) => {
  sandbox.faults.order({ request: 'refresh-token', ...fault });
  sandbox.world.tokens.expire();

  const failure = await me(1).catch((reason) => reason);

  expect(failure).toBeInstanceOf(RequestFailure);
  expect(seen()).toEqual(['1 401', ...sent]);
  expect(await me(2)).toMatchObject({ agentId: 1001 });
  expect(onAutoLogout).not.toHaveBeenCalled();
});

test('an order whose token was refused was not carried out, also when there is no new token', async () => {
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'refresh-token', status: 503 });
  const wasDone = jest.fn(async () => false);

  const end = await performOnce({ send: () => me(1), wasDone });

  expect(end).toMatchObject({ outcome: 'refused', failure: { response: { status: 503 } } });
  expect(wasDone).not.toHaveBeenCalled(); // which would keep the agent waiting for as long as the login is down
});

test.each([
  ['stays good', undefined, true],
  ['ends', 401, false],
])(
  'a login that the shared features have lost %s with its next refresh',
  async (_, status, isGood) => {
    if (status) sandbox.faults.order({ request: 'refresh-token', status });
    const record = new AuthTokenRecord(defaultStore());
    record.delete();

    lostLogins.next();
    await waitFor(() => expect(store.auth.refreshStatus.loaded).toBe(true));

    expect([store.auth.isLoggedIn, record.exist()]).toEqual([isGood, isGood]);
  },
);

/** How a shared feature asks what `me` asks for the shell. */
function featureRequests() {
  jest.replaceProperty(Config, 'ORIGINS', { ...Config.ORIGINS, login: `${sandbox.url}/login` });
  const container = createContainer();
  container.bind(mmkvId).toConstantValue(defaultStore());
  container.load(HostNetworkModule, CoreIdentityModule);
  const origin = { origin: () => sandbox.url, url: new URL(sandbox.url) };
  const api = new HttpApi(origin, container.get(HttpClient));
  return (number: number) => api.get(`mobile-bff/users/me?${number}`).json<{ agentId: number }>();
}

test.each([
  ['goes out again once the shell has new tokens', 1, undefined],
  ['fails without another try when the shell gets none either', 2, UnauthorizedFailure],
])('a request of a shared feature whose refresh failed %s', async (_, times, failure) => {
  const ofFeature = featureRequests();
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'refresh-token', status: 503, times });

  const answer = await ofFeature(1).catch((reason) => reason);

  if (failure) expect(answer).toBeInstanceOf(failure);
  else expect(answer).toMatchObject({ agentId: 1001 });
  const sent = sandbox.requests.filter(({ line }) => line.includes('users/me?1'));
  expect(sent.map(({ status }) => status)).toEqual(failure ? [401] : [401, 200]);
  expect(store.auth.isLoggedIn).toBe(true);
});

test('requests of shared features do not wait one after the other for a login service that is down', async () => {
  const ofFeature = featureRequests();
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'refresh-token', status: 503, hold: true });
  sandbox.faults.order({ request: 'refresh-token', status: 503, times: 9 });

  const answers = Promise.allSettled([1, 2, 3].map(ofFeature));
  while (seen().filter((line) => line.endsWith('401')).length < 3) await new Promise(setImmediate);
  // Until all have read their refusal, which takes turns and not time.
  for (let turn = 0; turn < 50; turn++) await new Promise(setImmediate);
  sandbox.faults.release();
  await answers;

  // Once for them, and once for the shell, which finds out whether the login has ended.
  expect(sandbox.requests.filter(({ line }) => /refresh-token/.test(line))).toHaveLength(2);
});

test.each([
  ['shell', 'shared feature'],
  ['shared feature', 'shell'],
])('while the %s refreshes the tokens, the %s waits for them', async (firstSide) => {
  const ofFeature = featureRequests();
  const [first, second] = firstSide === 'shell' ? [me, ofFeature] : [ofFeature, me];
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: 'refresh-token', hold: true });

  const replies = [first(1)];
  while (seen().length < 2) await new Promise(setImmediate);
  replies.push(second(2));
  while (seen().filter((line) => line.endsWith('401')).length < 2) await new Promise(setImmediate);
  // Long enough for the refresh that must not come.
  await new Promise((resolve) => setTimeout(resolve, 50));
  sandbox.faults.release();

  expect((await Promise.all(replies)).map(({ agentId }) => agentId)).toEqual([1001, 1001]);
  expect(sandbox.requests.filter(({ line }) => /refresh-token/.test(line))).toHaveLength(1);
  const { accessToken, refreshToken, user } = store.auth.data ?? {};
  expect(new AuthTokenRecord(defaultStore()).get()).toEqual({ accessToken, refreshToken });
  expect(user?.firstName).toBe('Mei Lin');
});

test('after a logout nothing of the agent is left or comes back', async () => {
  sandbox.faults.order({ request: 'refresh-token|v3/agent|features', hold: true, times: 3 });
  store.appState.hasListingsRedDotShown = true;
  const running = Promise.all([
    store.auth.refresh(),
    store.profile.fetchProfile({ agentId: 1001 }),
    store.features.fetchFeatures(3),
  ]);
  while (sandbox.requests.length < 3) await new Promise(setImmediate);

  store.clearStore();
  sandbox.faults.release();
  await running;

  const { auth, profile, features, appState } = store;
  expect([auth.data, auth.mfaData, profile.profileData]).toEqual([null, null, {}]);
  for (const ended of [auth.refreshStatus, profile.fetchInfo, features.status]) {
    expect(ended).toMatchObject({ loading: false, success: false });
  }
  expect(appState.hasListingsRedDotShown).toBe(false);
  expect(store.info.access_token).toBeUndefined();
  expect(await deviceStorage.getItem('auth')).toBe('{"data":null}');
  expect(await deviceStorage.getItem('profile')).toBe('{"profileData":{}}');
  expect(new AuthTokenRecord(defaultStore()).exist()).toBe(false);
  expect(new CurrentLocaleRecord(defaultStore()).exist()).toBe(false);
  expect(sandbox.requests).toHaveLength(3);
});
