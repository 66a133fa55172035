/*
 * Plays through the start of the app with a stored login, while the service answers, refuses,
 * stays silent or answers too late. The service's reply is mocked and time is faked, so each test
 * moves the clock itself and then reads who the hook says is signed in. The later tests cover lost
 * logins, a withdrawn permission and a login by hand during a pending check.
 */
import { lostLogins, refreshes, tokenRecord } from '@core/identity';
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { pageCookies } from '@platform/web-view/pageCookies';
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { AuthenticationHandler } from './AuthenticationHandler';
import { authenticate, authenticateAlert } from './authenticate';
import { keepLogin } from './keepLogin';
import { POST_LOGIN_EVENT } from './loginEvents';
import { useSignIn } from './useSignIn';

// The client may be null because authenticate, which receives it, is mocked as well.
jest.mock('@orl/domain/graphql/GraphqlProvider', () => ({ useGraphqlClient: () => null }));
jest.mock('./authenticate', () => ({ authenticate: jest.fn(), authenticateAlert: jest.fn() }));
jest.mock('./ensureSupportId', () => ({ ensureSupportId: async () => {} }));

type Agent = Exclude<Awaited<ReturnType<typeof authenticate>>, false>;

// The three seconds of patience and the pauses between attempts pass only when a test advances the
// clock.
beforeEach(() => jest.useFakeTimers());

/**
 * The same id as the viewer but another name: "answered" shows that the user came from the
 * service, "Farah" that they came from storage.
 */
const agent = { id: '1001', fullName: 'answered' } as Agent;
const viewer = { id: '1001', fullName: 'Farah', permissions: { accessCustomerApp: true } };
const unanswered = new Error('Network request failed');
const never = new Promise<never>(() => {});

async function start(answer: () => Promise<Agent | false>, known: object | null) {
  jest.spyOn(AuthenticationHandler, 'getAuthCookie').mockResolvedValue({ cookie: 'a=b' });
  await StringifyAsyncStorage.setItem(StringifyAsyncStorage.KEY.user, known);
  // Only the first check gets the given answer; every later one succeeds with the agent.
  jest.mocked(authenticate).mockReset().mockResolvedValue(agent).mockImplementationOnce(answer);
  const { result } = renderHook(useSignIn);
  return async (time: number) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    const { user } = result.current;
    // False, for nobody, and undefined, for not yet known, are passed through as they are.
    return user ? user.fullName : user;
  };
}

// The readings fall at 0, 3 and 13 seconds. A refusal falls back on storage at once and tries
// again after 5 seconds, so the last reading is "answered". Silence falls back only when the 3
// seconds are over, and as the promise never settles, no further attempt follows. Without a stored
// viewer the fallback is false.
test.each([
  ['refuses connections', () => Promise.reject(unanswered), viewer, ['Farah', 'Farah', 'answered']],
  ['is silent', () => never, viewer, [undefined, 'Farah', 'Farah']],
  ['is silent about a new login', () => never, null, [undefined, false, false]],
  [
    'refuses a new login a connection',
    () => Promise.reject(unanswered),
    null,
    [false, false, 'answered'],
  ],
])('while the service %s, the last launch tells who it is', async (_, answer, known, expected) => {
  const after = await start(answer, known);
  expect([await after(0), await after(3_000), await after(10_000)]).toEqual(expected);
});

test('a login that the shared features have lost is asked about, and theirs again until it is refused', async () => {
  const after = await start(async () => agent, viewer);
  const { authToken } = StringifyAsyncStorage.KEY;
  await StringifyAsyncStorage.setItem(authToken, { auth_at: 'a', auth_idt: 'b', auth_rt: 'c' });
  await after(0);
  // Only the shared features lose their tokens; the shell's stored login remains, and from there
  // they are restored.
  tokenRecord().delete();

  lostLogins.next();
  await after(0);

  expect(tokenRecord().get()).toEqual({ accessToken: 'b', refreshToken: 'c' });
  // Once at the start and once after the loss.
  expect(authenticate).toHaveBeenCalledTimes(2);
});

test('who is refused while an open web page has renewed the login goes on with that', async () => {
  const after = await start(async () => agent, viewer);
  await keepLogin({ auth_at: 'a', auth_idt: 'b', auth_rt: 'c' });
  await after(0);
  const renewed = { auth_at: 'd', auth_idt: 'e', auth_rt: 'f' };
  jest.spyOn(pageCookies, 'read').mockResolvedValue(renewed);

  tokenRecord().delete();
  await act(async () => {
    lostLogins.next();
    // It queues behind the restoring of the login, so the page's tokens are in place when it ends.
    await refreshes.run(async () => {}); // as a refused request does before it gives up
  });

  // The refresh token "f" has not been seen in this run, so the page's login counts as newer than
  // the stored one.
  expect(tokenRecord().get()).toEqual({ accessToken: 'e', refreshToken: 'f' });
});

test('who was let in and may not use the app any more is told so, and then led out', async () => {
  const restart = jest.spyOn(Application, 'restart').mockResolvedValue(undefined);
  const say = jest.mocked(authenticateAlert);
  const after = await start(() => Promise.reject(unanswered), viewer);
  expect(await after(0)).toBe('Farah');
  jest.mocked(authenticate).mockImplementation(async (_client, alert) => {
    alert('', 'No permission', [{ text: 'OK' }], { cancelable: false });
    return false;
  });
  expect(await after(5_000)).toBe('Farah');
  expect(restart).not.toHaveBeenCalled();
  // The button came without a handler. As the agent was already inside, the hook has given it one
  // that restarts the app.
  say.mock.calls[0]?.[2][0]?.onPress?.();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('a late answer of whose the stored login is does not take the place of a new one', async () => {
  const [stored, entered] = ['1001', '1002'].map((id) => ({ id }) as Agent);
  jest.spyOn(AuthenticationHandler, 'getAuthCookie').mockResolvedValue({ cookie: 'a=b' });
  // Takes the resolver of the pending check, so that the test decides when the stored login is
  // answered.
  let answer = (_agent?: Agent) => {};
  jest
    .mocked(authenticate)
    .mockImplementation(() => new Promise((resolve) => (answer = resolve as typeof answer)));

  const { result } = renderHook(useSignIn);
  await act(() => jest.advanceTimersByTimeAsync(0));
  // Entering by hand begins a new turn, which makes the check still under way outdated.
  await act(async () => DeviceEventEmitter.emit(POST_LOGIN_EVENT, entered));
  await act(async () => answer(stored));

  expect(result.current.user).toBe(entered);
});
