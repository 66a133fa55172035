import { getNoticeFloor, keepNoticesAbove } from '@core/notices/useNoticesAbove';
import { type NetworkState, network } from '@platform/network';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { receiveLead } from '../../../../../sandbox/data/leads';
import { NetinfoSnackbar } from './NetinfoSnackbar';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
const message = () => screen.queryByText(/^(login.network_unavailable|netinfo.online_again)$/);

afterEach(() => void jest.useRealTimers());

function start(timeout?: number, store?: AppStore) {
  if (!store) jest.useFakeTimers();
  let report = (_: NetworkState) => {};
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  const { auth, netinfo } = store ?? new AppStore();
  render(
    <StoreProvider value={store ?? ({ auth, netinfo } as AppStore)}>
      <localeContext.Provider value={english}>
        <NetinfoSnackbar timeout={timeout} />
      </localeContext.Provider>
    </StoreProvider>,
  );
  const connect = (isConnected: boolean) =>
    act(() => report({ isConnected, isInternetReachable: isConnected }));
  return { netinfo, connect };
}

test('the agent sends again what failed offline', () => {
  const { netinfo, connect } = start();
  const sendAgain = jest.fn();
  netinfo.pendingRetries.set('leads', sendAgain);
  connect(false);
  connect(false);
  expect(message()).toHaveTextContent('login.network_unavailable');
  connect(true);
  expect(message()).toHaveTextContent('netinfo.online_again');

  fireEvent.press(screen.getByText('common.refresh'));

  expect(sendAgain).toHaveBeenCalledTimes(1);
  expect(netinfo.pendingRetries.size).toBe(0);
  expect(message()).toBeNull();
});

test('where nobody has logged in, the message goes with the first connection', () => {
  const { connect } = start();
  connect(false);
  expect(message()).toBeVisible();

  connect(true);

  expect(message()).toBeNull();
});

test('a message with a time-out goes by itself', () => {
  const { netinfo, connect } = start(3000);
  connect(false);
  act(() => {
    netinfo.isRefreshCTAVisible = false;
  });
  expect(screen.queryByText('common.refresh')).toBeNull();

  act(() => jest.advanceTimersByTime(3000));

  expect(message()).toBeNull();
});

test('the message stands above what one wants to press, and others above it', () => {
  const { connect } = start();
  connect(false);
  const place = () => screen.getByTestId('test-netinfo-snackbar');
  expect(place()).toHaveStyle({ bottom: 8, marginBottom: 84 });

  const buttons = {};
  act(() => void keepNoticesAbove(300, buttons));
  expect(place()).toHaveStyle({ marginBottom: 300 });
  expect(getNoticeFloor()).toBeGreaterThan(380);

  act(() => keepNoticesAbove(0, buttons)());
  expect(place()).toHaveStyle({ marginBottom: 84 });
});

test('what is read again covers no form when it fails, and brings the leads that were missed', async () => {
  const store = await launchWithAgent();
  await Promise.all([store.leads.fetchLeads(), store.listings.fetchListing()]);
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const { connect } = start(undefined, store);
  connect(false);
  connect(true);
  const { leadId } = receiveLead(sandbox.world);
  sandbox.faults.order({ request: '/listingManagement', status: 503 });

  fireEvent.press(screen.getByText('common.refresh'));
  await sandbox.idle();

  expect(sandbox.requests.some(({ status }) => status === 503)).toBe(true);
  expect(navigate).not.toHaveBeenCalled();
  expect(store.leads.data[0]?.data[0]?.leadId).toBe(leadId);
});
