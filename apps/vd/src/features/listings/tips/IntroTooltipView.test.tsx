import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { IntroTooltipView } from './IntroTooltipView';

test('a tip has its action, and is not there in an automated run', () => {
  const store = new AppStore();
  const onAction = jest.fn();
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
        <IntroTooltipView description="Boost it" actionTitle="" handleActionPress={onAction} />
      </localeContext.Provider>
    </StoreProvider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'notification_alert.learn_more' }));
  expect(onAction).toHaveBeenCalledTimes(1);

  act(() => {
    store.appState.isAutomationMode = true;
  });
  expect(screen.queryByText('Boost it')).toBeNull();
});
