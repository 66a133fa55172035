import { network } from '@platform/network';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { defaultDashboard, withBanner } from './withBanner';

let store: AppStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
});

const banner = 'notificationSettingsBanner';
const widget = { layoutId: 'a', layoutType: 'a' };

test.each([
  [
    ['a', 'subscription'],
    ['a', banner, 'subscription'],
  ],
  [
    ['subscription', 'a', 'subscription'],
    [banner, 'subscription', 'a', 'subscription'],
  ],
  [['a'], ['a']],
  [undefined, [banner]],
])('a dashboard of %j shows %j', (layout, shown) => {
  const { widgets, ...dashboard } = withBanner({ layout, widgets: { a: widget } });

  expect(dashboard.layout).toEqual(shown);
  expect(Object.keys(widgets ?? {})).toEqual(shown.includes(banner) ? ['a', banner] : ['a']);
});

test('the same reply leaves the dashboard as it is; an empty one leaves the banner', async () => {
  store.dashboard.clear();
  const fetching = store.dashboard.fetchDashboard();
  expect(store.dashboard.isRefreshing).toBe(true);
  await fetching;
  const { data } = store.dashboard;
  const { layout = [] } = data;
  expect(layout[layout.indexOf('subscription') - 1]).toBe(banner);

  await store.dashboard.fetchDashboard(true);
  expect(store.dashboard.data).toBe(data);
  expect(store.dashboard).toMatchObject({ isRefreshing: false, showPlaceholder: false });

  sandbox.faults.order({ request: 'dashboard', status: 200, body: {} });
  await store.dashboard.fetchDashboard();
  expect(store.dashboard.data).toEqual(defaultDashboard);
});

test('a widget of which the service leaves something open has the rest', async () => {
  const data = { counts: [{ name: 'Active', value: 3, id: null }], filterOptions: null };
  const widgets = { a: { ...widget, title: null, data } };
  sandbox.faults.order({ request: 'dashboard', status: 200, body: { layout: ['a'], widgets } });

  await store.dashboard.fetchDashboard();

  expect(store.dashboard.data.widgets?.a).toStrictEqual({
    ...widget,
    data: { counts: [{ name: 'Active', value: 3 }] },
  });
});

const offline = { isConnected: false, isInternetReachable: false };

test.each<[string, () => unknown, boolean, boolean]>([
  ['offline', () => jest.spyOn(network, 'state').mockResolvedValueOnce(offline), true, true],
  ['an outage', () => sandbox.faults.order({ request: 'dashboard', status: 503 }), true, true],
  [
    "an outage that is none of the agent's business",
    () => sandbox.faults.order({ request: 'dashboard', status: 503 }),
    false,
    false,
  ],
  [
    'a dashboard that is missing',
    () => sandbox.faults.order({ request: 'dashboard', status: 404 }),
    true,
    false,
  ],
])(
  '%s shows the banner alone; asked for, an outage can be tried again',
  async (_, order, leadsToNetInfo, isOpened) => {
    const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
    order();

    await store.dashboard.fetchDashboard(false, leadsToNetInfo);

    expect(store.dashboard.data).toEqual(defaultDashboard);
    expect(navigate.mock.calls.map(([route]) => route)).toEqual(isOpened ? ['NetInfo'] : []);
    if (!isOpened) return;
    const [[, params]] = navigate.mock.calls as [[string, { onTryAgain(): void }]];
    params.onTryAgain();
    while (store.dashboard.isRefreshing) await new Promise(setImmediate);
    expect(store.dashboard.data.layout).toContain('subscription');
  },
);

test('a widget is put away once', () => {
  for (const id of ['a', 'b', 'a']) store.dashboard.onDismissWidget(id);

  expect(store.dashboard.ignoreWidget).toEqual(['a', 'b']);
});

test('messages that cannot be counted count as none', async () => {
  await store.messages.fetchMessagesCount();
  expect(store.messages.messagesData).toEqual({ archived: 4, inbox: 9, new: 2 });

  sandbox.faults.order({ request: 'message/count', status: 200, body: { inbox: 3, new: null } });
  await store.messages.fetchMessagesCount();
  expect(store.messages.messagesData).toEqual({ archived: 0, inbox: 3, new: 0 });

  sandbox.faults.order({ request: 'message/count', status: 500 });
  await store.messages.fetchMessagesCount();
  expect(store.messages.messagesData).toEqual({ archived: 0, inbox: 0, new: 0 });
});

test('an outage shows its message, and a badge where it is felt', async () => {
  const announce = (alertLocations: string[]) =>
    sandbox.faults.order({
      request: 'outagecomm',
      status: 200,
      body: { status: 'ACT', alertLocations, formattedMessage: { th: 'ปิด', en: 'Closed' } },
    });
  const outcome = async () => {
    await store.outage.fetchOutageComm();
    return [store.outage.isBadgeVisible, store.outage.outageCommMessage, store.outage.isLoading];
  };

  announce(['listingManagement']);
  expect(await outcome()).toEqual([true, 'Closed', false]);
  expect(await outcome()).toEqual([true, 'Closed', false]);
  announce([]);
  expect(await outcome()).toEqual([false, 'Closed', false]);

  const onError = jest.fn();
  sandbox.faults.order({ request: 'outagecomm', status: 500, body: { statusDescription: 'Down' } });
  await store.outage.fetchOutageComm(onError);
  expect(onError).toHaveBeenCalledWith('Down');
});
