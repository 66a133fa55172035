import { getNoticeFloor, keepNoticesAbove } from '@core/notices/useNoticesAbove';
import { type NetworkState, network } from '@platform/network';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { NetinfoSnackbar } from './NetinfoSnackbar';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
const message = () => screen.queryByText(/^(login.network_unavailable|netinfo.online_again)$/);

function start(timeout?: number) {
  jest.useFakeTimers();
  let report = (_: NetworkState) => {};
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  const { auth, netinfo } = new AppStore();
  render(
    <StoreProvider value={{ auth, netinfo } as AppStore}>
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
