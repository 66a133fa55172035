import { Config } from '@core/env';
import { showDialog } from '@platform/dialogs';
import { links } from '@platform/links';
import { deviceStorage } from '@platform/storage';
import { act, render, waitFor } from '@testing-library/react-native';
import type { AppStore } from '@vd/domain/AppStore';
import { AnalyticsProvider } from '@vd/domain/analytics/AnalyticsProvider';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launch, sandbox } from '@vd/domain/testing/sandbox';
import { UI } from '../UI';
import { DeepLinks } from './DeepLinks';

jest.mock('@platform/dialogs', () => ({ showDialog: jest.fn() }));

let store: AppStore;
let receive: (address: string) => void;
const opened = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    receive = listener;
    return () => {};
  });
  jest.spyOn(UI, 'parserUrl').mockImplementation(({ url }, isFromNotification) => {
    opened(url, isFromNotification);
  });
  store = await launch();
});

const start = (initialDeepLink?: { url: string }) =>
  render(
    <StoreProvider value={store}>
      <AnalyticsProvider>
        <DeepLinks initialDeepLink={initialDeepLink} />
      </AnalyticsProvider>
    </StoreProvider>,
  );

async function logIn() {
  const username = 'mei@deskora.example';
  await act(async () => {
    await store.auth.login({ username, password: 'deskora', grant_type: 'password' });
  });
}
const fetchFlags = () => act(() => store.features.fetchFeatures());
const stored = () => deviceStorage.getItem('DEEP_LINK');

test('the last link from before the login is opened once, when the agent is known', async () => {
  start();
  receive('deskora://app/first');
  await waitFor(async () => expect(await stored()).toContain('first'));
  receive('deskora://app/last?utm_source=50%');
  await waitFor(async () => expect(await stored()).toContain('last'));

  await logIn();
  expect(opened).not.toHaveBeenCalled();
  await fetchFlags();
  await fetchFlags();

  expect(opened.mock.calls).toEqual([['deskora://app/last?utm_source=50%', true]]);
  expect(await stored()).toBeNull();
});

test('a link opens at once while the flags are read again', async () => {
  start();
  await logIn();
  sandbox.faults.order({ request: 'features', status: 503 });
  await fetchFlags();
  sandbox.faults.order({ request: 'features', hold: true });
  store.features.fetchFeatures();
  await sandbox.faults.whenHeld();

  receive('deskora://app/next');

  await waitFor(() => expect(opened).toHaveBeenLastCalledWith('deskora://app/next', true));
  expect(await stored()).toBeNull();
});

test('after a logout, links wait for the flags of the next agent', async () => {
  start();
  await logIn();
  await fetchFlags();
  await act(async () => {
    const cutOff = store.features.fetchFeatures();
    store.clearStore();
    await cutOff;
  });

  receive('deskora://app/next');
  await waitFor(async () => expect(await stored()).toContain('next'));
  await logIn();
  expect(opened).not.toHaveBeenCalled();

  await fetchFlags();
  expect(opened).toHaveBeenCalledTimes(1);
});

test.each(['{"url":', 'null', '{"url":7}'])('the broken item %s opens nothing', async (item) => {
  await deviceStorage.setItem('DEEP_LINK', item);
  start();

  await logIn();
  await fetchFlags();

  expect(opened).not.toHaveBeenCalled();
  expect(await stored()).toBeNull();
});

test('the link that started the app waits for the home screen, also when it is told again', async () => {
  await logIn();
  await fetchFlags();
  jest.useFakeTimers();
  start({ url: 'deskora://app/launch' });
  receive('deskora://app/launch');

  await act(() => jest.advanceTimersByTimeAsync(5000));
  act(() => {
    store.dashboard.isDashboardMounted = true;
  });
  await act(() => jest.advanceTimersByTimeAsync(999));
  expect(opened).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(opened.mock.calls).toEqual([['deskora://app/launch', true]]);
  jest.useRealTimers();
});

const automation = 'deskora://automation/?username=mei@deskora.example&password=deskora';

test('an automation link logs in, in the environment that it names', async () => {
  start();

  receive(`${automation}&env=sandbox&link=/listing?campaign=spring`);

  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  expect(opened).toHaveBeenCalledWith(
    'deskora://automation/?env=sandbox&link=/listing?campaign=spring',
    true,
  );
  expect(store.auth.agentId).toBe(1001);
  expect(store.appState).toMatchObject({ isLoading: false, isAutomationMode: true });
  expect(Object.keys(store.configs.configs)).toEqual(['en']);
  expect(store.configs.configs.en?.ENV_SELECT).toBe('Sandbox');
  expect(await stored()).toBeNull();
});

test.each([
  ['username=&password=&env=staging', { title: 'Alert', message: 'Can not save endpoint!' }],
  [
    'username=mei&password=wrong',
    { title: expect.any(String), message: 'The user name or the password is wrong.' },
  ],
])('an automation link with %s ends in a message', async (query, dialog) => {
  start();

  receive(`deskora://automation/?${query}`);

  await waitFor(() => expect(showDialog).toHaveBeenCalledWith(dialog));
  await waitFor(() => expect(store.appState.isLoading).toBe(false));
});

test('no other build knows automation links, and none is ever stored', async () => {
  jest.replaceProperty(Config, 'FLAVOR', '');
  start();

  receive(`${automation}&env=staging`);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));

  expect(sandbox.requests).toEqual([]);
  expect(store.appState.isAutomationMode).toBe(false);
  expect(store.configs.getConfigs()?.ENV_SELECT).toBe('Sandbox');
  expect(await stored()).toBeNull();
  jest.replaceProperty(Config, 'FLAVOR', 'internal');
});
