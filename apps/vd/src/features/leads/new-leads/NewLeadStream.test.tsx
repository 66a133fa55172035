import { network } from '@platform/network';
import { render } from '@testing-library/react-native';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { RefreshToken } from '@vd/domain/session/RefreshToken';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { leadTopic, receiveLead } from '../../../../../../sandbox/data/leads';
import { NewLeadStream } from './NewLeadStream';

// Phones stream through a native module; here, the HTTP client of the tests does.
jest.mock('expo/fetch', () => ({
  async fetch(url: string, request: object) {
    const { default: axios } = jest.requireMock('axios');
    const { status, data } = await axios.get(url, {
      ...request,
      responseType: 'stream',
      validateStatus: null,
    });
    const pieces = data[Symbol.asyncIterator]();
    const body = { getReader: () => ({ read: () => pieces.next() }) };
    return { ok: status === 200, status, body, text: async () => '' };
  },
}));

const first = 1001;
const second = 1002;

let store: AppStore;
let heard: string[];
let changeAppState: (state: AppStateStatus) => void;
let connect: (isConnected: boolean) => void;

const openStreams = (agentId = first) => sandbox.world.events.listenerCount(leadTopic(agentId));
const tries = () => sandbox.requests.filter(({ line }) => line.includes('/sse/')).length;

/** Lets time pass, and what comes of it happen. The sandbox lives by the same clock. */
async function wait(seconds: number) {
  jest.advanceTimersByTime(seconds * 1000);
  await new Promise(setImmediate);
}

async function until(isTrue: () => boolean) {
  while (!isTrue()) await wait(0.01);
}

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
  await store.features.fetchFeatures();
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove() {} };
  });
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    connect = (isConnected) => listener({ isConnected, isInternetReachable: isConnected });
    connect(true);
    return () => {};
  });
  heard = [];
  DeviceEventEmitter.addListener('NEW_LEAD', ({ leadId }) => heard.push(leadId));
  render(
    <StoreProvider value={store}>
      <NewLeadStream />
      <RefreshToken onAutoLogout={() => {}} />
    </StoreProvider>,
  );
  changeAppState('active');
  await until(() => openStreams() === 1);
});

afterEach(() => {
  DeviceEventEmitter.removeAllListeners('NEW_LEAD');
  jest.useRealTimers();
});

async function logInSecondAgent() {
  const agent = sandbox.world.agents[1];
  if (agent) agent.hasSecondFactor = false;
  const username = agent?.user.username ?? '';
  await store.auth.login({ username, password: 'deskora', grant_type: 'password' });
  await store.features.fetchFeatures();
}

test('the stream belongs to one session', async () => {
  const { leadId } = receiveLead(sandbox.world);
  await until(() => heard.length > 0);
  expect(heard).toEqual([leadId]);

  store.clearStore();
  await until(() => openStreams() === 0);
  await logInSecondAgent();
  await until(() => openStreams(second) === 1);
  receiveLead(sandbox.world);
  const { leadId: own } = receiveLead(sandbox.world, { agentId: second });
  await until(() => heard.length > 1);

  expect([heard, openStreams(), openStreams(second)]).toEqual([[leadId, own], 0, 1]);
});

test.each<[string, () => void, () => void]>([
  [
    'the app is in the background',
    () => changeAppState('inactive'),
    () => changeAppState('active'),
  ],
  ['the phone is offline', () => connect(false), () => connect(true)],
  [
    'the flag is off',
    () => {
      store.features.data = {};
    },
    () => {
      store.features.data = { 'leads-sse-events': true };
    },
  ],
])('there is no stream while %s, and one afterwards', async (_, leave, comeBack) => {
  leave();
  await until(() => openStreams() === 0);
  await wait(60);
  expect(tries()).toBe(1);

  comeBack();
  comeBack();
  await until(() => openStreams() === 1);

  expect(tries()).toBe(2);
});

const breakStream = () => sandbox.world.events.emit(leadTopic(first), { event: 'end' });

test('a lost stream comes back, with a new token when the old one has expired', async () => {
  sandbox.world.tokens.expire();
  breakStream();
  await until(() => openStreams() === 0);
  await until(() => openStreams() === 1);

  const { leadId } = receiveLead(sandbox.world);
  await until(() => heard.length > 0);
  expect(heard).toEqual([leadId]);
});

test.each<[string, () => void, () => void]>([
  ['in the background', () => changeAppState('background'), () => changeAppState('active')],
  ['after a lost connection', breakStream, () => {}],
])('what came in %s is shown as well', async (_, leave, comeBack) => {
  store.leads.fetchLeads(true);
  await until(() => store.leads.data.length > 0 && store.leads.totalLeads > 0);
  const { totalLeads } = store.leads;
  leave();
  await until(() => openStreams() === 0);
  const { leadId } = receiveLead(sandbox.world);

  comeBack();
  await until(() => store.leads.data[0]?.data[0]?.leadId === leadId);

  await until(() => store.leads.totalLeads === totalLeads + 1);
});
