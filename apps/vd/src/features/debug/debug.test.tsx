import { restartApp } from '@platform/restart';
import { deviceStorage } from '@platform/storage';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { bffUrl } from '@vd/base/endpoints/urls';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { ReactTestInstance } from 'react-test-renderer';
import { DebugModeScreen } from './screens/DebugModeScreen';

jest.mock('@platform/restart', () => ({ restartApp: jest.fn() }));

let store: AppStore;

beforeEach(async () => {
  await deviceStorage.clear();
  store = new AppStore();
  await store.ready;
  render(
    <StoreProvider value={store}>
      <DebugModeScreen />
    </StoreProvider>,
  );
});

const frameOf = ({ parent }: ReactTestInstance): ReactTestInstance | null =>
  !parent || typeof parent.type === 'string' ? parent : frameOf(parent);

test('a tester chooses the environment and where its services are', () => {
  const bff = () => screen.getByLabelText('BFF Api endpoint');

  fireEvent.press(screen.getByTestId('test-debug-mode-screen-env-Staging'));
  fireEvent.changeText(bff(), 'https://bff.<ENV>deskora.example');
  expect(bffUrl('en')).toBe('https://bff.staging.deskora.example');
  expect(frameOf(bff())).not.toHaveStyle(DefaultTheme.input.errorContainer);

  fireEvent.changeText(bff(), 'nowhere');
  expect(frameOf(bff())).toHaveStyle(DefaultTheme.input.errorContainer);
});

test('the app starts again in the chosen language', () => {
  expect(screen.queryByText('th')).toBeNull();

  fireEvent.press(screen.getByText('en'));

  expect(restartApp).toHaveBeenCalled();
});

test('the remote configuration is kept as long as the tester says', () => {
  const { appState } = store;
  const type = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Enter custom value (milisecond):'), text);
    return appState.remoteConfigFetchInterval;
  };

  expect([type('5000'), type('5s'), type('')]).toEqual([5000, 5000, 0]);

  fireEvent.press(screen.getByText('Default (12h)'));
  expect(appState.remoteConfigFetchInterval).toBe(43_200_000);
  fireEvent.press(screen.getByText('Custom'));
  expect(type('7')).toBe(7);
  expect(appState.remoteConfigOption).toBe('Custom');
});
