import { segmentClient } from '@platform/analytics';
import { messaging } from '@platform/messaging';
import { VDAuth } from '@platform/native-auth';
import { type NetworkState, network } from '@platform/network';
import { act, render, waitFor } from '@testing-library/react-native';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launch, launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { AuthDataListener } from './AuthDataListener';
import { Features } from './Features';
import { Messages } from './Messages';
import { Notifications } from './Notifications';
import { ProfileData } from './ProfileData';
import { Rewards } from './Rewards';

let report: ((state: NetworkState) => void) | undefined;

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {
      report = undefined;
    };
  });
});

const start = (store: AppStore, listeners: ReactNode) =>
  render(<StoreProvider value={store}>{listeners}</StoreProvider>);

const connect = (isConnected: boolean | null) =>
  act(async () => report?.({ isConnected, isInternetReachable: isConnected }));

/** The last part of each path that was asked for. */
const asked = () => sandbox.requests.map(({ line }) => line.replace(/\?.*/, '').split('/').pop());

describe('what the app keeps up to date by itself', () => {
  const listeners = [
    <Features key="1" />,
    <Messages key="2" />,
    <Rewards key="3" />,
    <ProfileData key="4" />,
  ];

  test('follows an agent from login to logout', async () => {
    const store = await launchWithAgent();
    start(store, listeners);
    await waitFor(() => expect(asked()).toEqual(['1001']));
    await connect(null);
    await connect(false);
    expect(asked()).toEqual(['1001']); // the rewards alone

    await connect(true);
    await waitFor(() => expect(asked()).toEqual(['1001', 'features', 'count']));

    await act(async () => store.clearStore());
    expect(report).toBeUndefined();
    expect(asked()).toHaveLength(3);
  });

  test('asks for the features again when the agent returns, if there was no answer', async () => {
    const store = await launchWithAgent();
    let change = (_: AppStateStatus) => {};
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      change = listener;
      return { remove() {} };
    });
    start(store, <Features />);
    const comeBack = () =>
      act(async () => {
        change('background');
        change('active');
      });
    sandbox.faults.order({ request: 'features', drop: true });

    await connect(true);
    await waitFor(() => expect(store.features.status.error).toBeDefined());
    await comeBack();
    await waitFor(() => expect(store.features.status.success).toBe(true));
    await comeBack();

    expect(asked()).toEqual(['features', 'features']);
  });

  test('asks for the features ever more rarely while nobody answers', async () => {
    const store = await launchWithAgent();
    const get = jest.spyOn(NetworkService, 'get').mockRejectedValue(new Error('503'));
    jest.useFakeTimers();
    start(store, <Features />);

    await connect(true);
    const counts: number[] = [];
    const wait = async (time: number) => {
      await act(() => jest.advanceTimersByTimeAsync(time));
      counts.push(get.mock.calls.length);
    };
    for (const pause of [1000, 4000, 16_000]) {
      await wait(pause - 1);
      await wait(1);
    }
    await act(async () => store.clearStore());
    await wait(64_000);
    jest.useRealTimers();

    expect(counts).toEqual([1, 2, 2, 3, 3, 4, 4]);
  });

  test('asks for missing names once, even when they stay missing', async () => {
    const store = await launchWithAgent();
    const [agent] = sandbox.world.agents;
    if (!agent || !store.auth.data) throw new Error('nobody is logged in');
    Object.assign(agent.user, { lastName: null });
    const user = Object.assign({}, store.auth.data.user, { fullName: null });
    store.auth.data = { ...store.auth.data, user };

    start(store, <ProfileData />);

    await waitFor(() => expect(store.auth.data?.user.fullName).toBe(agent.user.fullName));
    await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(asked()).toEqual(['me']);
  });

  test('asks for nothing while nobody is logged in', async () => {
    start(await launch(), listeners);
    await connect(true);

    expect(asked()).toEqual([]);
  });
});

test('the messaging service knows the agent, and asks for permission once per installation', async () => {
  const calls = (['requestPushPermission', 'changeUser', 'addAlias'] as const).map((name) =>
    jest.spyOn(messaging, name).mockImplementation(),
  );
  const { anonymousId } = segmentClient.userInfo.get();
  const store = await launchWithAgent();

  start(store, <Notifications />).unmount();
  if (store.auth.data) Object.assign(store.auth.data.user, { umstid: 901001 });
  start(store, <Notifications />);

  const alias = [anonymousId, 'sg_anonymous_id'];
  expect(calls.map(({ mock }) => mock.calls)).toEqual([
    [[]],
    [['901001'], ['901001']],
    [alias, alias],
  ]);
});

test('a native screen gets the token of the moment', async () => {
  let ask = () => {};
  jest.spyOn(VDAuth, 'onRequest').mockImplementation((answer) => {
    ask = answer;
    return () => {};
  });
  const setData = jest.spyOn(VDAuth, 'setData');
  const store = await launchWithAgent();
  start(store, <AuthDataListener />);
  const accessToken = store.auth.data?.accessToken;

  ask();
  store.clearStore();
  ask();

  expect(setData.mock.calls).toEqual([
    [accessToken, 'desk'],
    [undefined, 'desk'],
  ]);
});
