import { fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { NotificationCenterTooltip } from './NotificationCenterTooltip';

test('the welcome is closed once and for all', () => {
  const store = new AppStore();
  const onClose = jest.fn();
  const tooltip = (
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
        <NotificationCenterTooltip onClose={onClose} />
      </localeContext.Provider>
    </StoreProvider>
  );
  render(tooltip);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/^Welcome/)).toBeNull();

  render(tooltip);
  expect(screen.queryByText(/^Welcome/)).toBeNull();
});
