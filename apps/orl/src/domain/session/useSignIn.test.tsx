import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { AuthenticationHandler } from './AuthenticationHandler';
import { authenticate } from './authenticate';
import { POST_LOGIN_EVENT } from './loginEvents';
import { useSignIn } from './useSignIn';

jest.mock('@orl/domain/graphql/GraphqlProvider', () => ({ useGraphqlClient: () => null }));
jest.mock('./authenticate', () => ({ authenticate: jest.fn() }));
jest.mock('./ensureSupportId', () => ({ ensureSupportId: async () => {} }));

type Agent = Exclude<Awaited<ReturnType<typeof authenticate>>, false>;

beforeEach(() => jest.useFakeTimers());

test('who starts with a poor network is let in as soon as the service answers', async () => {
  const agent = { id: '1001' } as Agent;
  jest.spyOn(AuthenticationHandler, 'getAuthCookie').mockResolvedValue({ cookie: 'a=b' });
  const unanswered = new Error('Network request failed');
  jest
    .mocked(authenticate)
    .mockRejectedValueOnce(unanswered)
    .mockRejectedValueOnce(unanswered)
    .mockResolvedValue(agent);

  const { result } = renderHook(useSignIn);
  const users = [];
  for (const time of [0, 5_000, 5_000, 60_000]) {
    await act(() => jest.advanceTimersByTimeAsync(time));
    users.push(result.current.user);
  }

  expect(users).toEqual([false, false, agent, agent]);
  expect(authenticate).toHaveBeenCalledTimes(3);
});

test('a late answer of whose the stored login is does not take the place of a new one', async () => {
  const [stored, entered] = ['1001', '1002'].map((id) => ({ id }) as Agent);
  jest.spyOn(AuthenticationHandler, 'getAuthCookie').mockResolvedValue({ cookie: 'a=b' });
  let answer = (_agent?: Agent) => {};
  jest
    .mocked(authenticate)
    .mockImplementation(() => new Promise((resolve) => (answer = resolve as typeof answer)));

  const { result } = renderHook(useSignIn);
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(async () => DeviceEventEmitter.emit(POST_LOGIN_EVENT, entered));
  await act(async () => answer(stored));

  expect(result.current.user).toBe(entered);
});
