import { act, render, screen } from '@testing-library/react-native';
import { type AlertDialogRequest, alertDialogContext } from '@vd/base/overlays/alertDialogContext';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { CLOSE_ICON_TIMEOUT_MS, GlobalLoader } from './GlobalLoader';

jest.useFakeTimers();

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

function start() {
  const store = new AppStore();
  const close = jest.fn();
  const alertDialog = { show: jest.fn((_: AlertDialogRequest) => close), close };
  render(
    <StoreProvider value={store}>
      <alertDialogContext.Provider value={alertDialog}>
        <GlobalLoader />
      </alertDialogContext.Provider>
    </StoreProvider>,
  );
  const load = (isLoading: boolean) =>
    act(() => {
      store.appState.isLoading = isLoading;
    });
  return { ...store, alertDialog, load };
}

test('covers the app while an operation runs, and offers a way out of a long one', () => {
  const { appState, alertDialog, load } = start();
  expect(screen.queryByTestId('test-global-loader')).toBeNull();

  load(true);
  expect(screen.getByTestId('test-global-loader')).toBeVisible();
  wait(CLOSE_ICON_TIMEOUT_MS - 1);
  expect(alertDialog.show).not.toHaveBeenCalled();
  wait(1);
  const [{ buttons = [] }] = alertDialog.show.mock.lastCall ?? [{}];
  act(() => buttons[0]?.onPress?.());

  expect(appState.isLoading).toBe(false);
  expect(screen.queryByTestId('test-global-loader')).toBeNull();
});

test('an operation that ends takes its alert away, and only its own', () => {
  const { alertDialog, load } = start();

  load(true);
  wait(CLOSE_ICON_TIMEOUT_MS - 1000);
  load(false);
  wait(CLOSE_ICON_TIMEOUT_MS);
  expect([alertDialog.show, alertDialog.close].map(({ mock }) => mock.calls.length)).toEqual([
    0, 0,
  ]);

  load(true);
  wait(CLOSE_ICON_TIMEOUT_MS);
  load(false);
  expect(alertDialog.close).toHaveBeenCalledTimes(1);
});
