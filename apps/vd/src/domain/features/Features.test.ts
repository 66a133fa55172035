import { crashLog } from '@platform/crash-log';
import { network } from '@platform/network';
import { DEFAULT_FEATURES } from '@vd/base/constants/defaults';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';

jest.mock('@platform/crash-log', () => ({
  crashLog: { write: jest.fn(), recordError: jest.fn() },
}));

let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
  jest.clearAllMocks();
});

const answer = (status: number, body = {}) =>
  sandbox.faults.order({ request: '/features', status, body });

test('the fetched flags take the place of all others, and outlive a failure', async () => {
  expect(store.features.data).toEqual(DEFAULT_FEATURES);
  answer(200, { unifiedLPI: true });

  await store.features.fetchFeatures();
  answer(500);
  await store.features.fetchFeatures();

  expect(store.features.data).toEqual({ unifiedLPI: true });
});

test('a service without any flags for the agent leaves all of them off', async () => {
  sandbox.faults.order({ request: '/features', status: 200, body: null });

  await store.features.fetchFeatures();

  expect([store.features.data, store.features.isKnown]).toEqual([{}, true]);
});

test('without a network the flags of the market hold, and the log stays empty', async () => {
  const offline = { isConnected: false, isInternetReachable: false };
  jest.spyOn(network, 'state').mockResolvedValueOnce(offline);

  await store.features.fetchFeatures();

  expect(store.features.data).toEqual(DEFAULT_FEATURES);
  expect(store.features.status).toMatchObject({ loading: false, loaded: true });
  expect(store.features.status.error).toBeDefined();
  expect(crashLog.write).not.toHaveBeenCalled();
});

test('a press that depends on the flags waits for them, but not for long', async () => {
  const open = jest.fn();
  sandbox.faults.order({ request: '/features', hold: true });
  store.features.fetchFeatures();
  await sandbox.faults.whenHeld();
  store.features.whenKnown(() => open('an impatient press'));
  const pressed = store.features.whenKnown(() => open(store.features.data.unifiedLPI));
  expect([open.mock.calls, store.appState.isLoading]).toEqual([[], true]);
  sandbox.faults.release();
  await pressed;
  expect([open.mock.calls, store.appState.isLoading]).toEqual([[[true]], false]);

  jest.useFakeTimers();
  store.features.data = DEFAULT_FEATURES;
  store.features.whenKnown(() => open('late'));
  await jest.advanceTimersByTimeAsync(3000);
  expect(open).toHaveBeenLastCalledWith('late');
  store.features.whenKnown(() => open('at once'));
  expect(open).toHaveBeenLastCalledWith('at once');
  jest.useRealTimers();
});

test('a fetch may be tried twice', async () => {
  answer(500);
  answer(503);

  await store.features.fetchFeatures(2);
  while (store.features.status.loading) await new Promise(setImmediate);

  expect(sandbox.requests.map(({ status }) => status)).toEqual([500, 503]);
  expect(store.features.status.error).toMatchObject({ response: { status: 503 } });
  const logged = jest.mocked(crashLog.recordError).mock.calls.map(([{ message }]) => message);
  const callSite = expect.stringMatching(/"message":"[^"]*Features.ts:/);
  expect(logged).toEqual([callSite, callSite]);
});
