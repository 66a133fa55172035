import { Config } from '@core/env';
import { links } from '@platform/links';
import { permissions } from '@platform/permissions';
import { remoteConfig } from '@platform/remote-config';
import { deviceStorage } from '@platform/storage';
import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { NotificationSettingsBanner } from './NotificationSettingsBanner';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
const sendEvent = jest.fn();
const events = () =>
  sendEvent.mock.calls.map(([, event]) => event.replace('notification_opt_in_reminder_', ''));
let store: AppStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  sendEvent.mockClear();
  jest.useFakeTimers({ now: new Date('2026-05-08T00:00:00') });
  jest.spyOn(permissions, 'areNotificationsGranted').mockResolvedValue(false);
  jest.spyOn(remoteConfig, 'number').mockReturnValue(7);
  await deviceStorage.clear();
  store = new AppStore();
  await store.ready;
});

async function open() {
  await renderAsync(
    <StoreProvider value={store}>
      <localeContext.Provider value={english}>
        <segmentAnalyticsContext.Provider value={{ sendEvent } as never}>
          <NotificationSettingsBanner />
        </segmentAnalyticsContext.Provider>
      </localeContext.Provider>
    </StoreProvider>,
  );
  return !!screen.queryByTestId('notification-settings-banner');
}

test.each<[string, () => unknown, boolean]>([
  ['at first', () => {}, true],
  [
    'on the seventh day after it was closed',
    () => (store.appState.lastDisplayNotificationBanner = '2026-05-01T18:00:00'),
    true,
  ],
  [
    'before the seventh day',
    () => (store.appState.lastDisplayNotificationBanner = '2026-05-02T00:00:00'),
    false,
  ],
  [
    'with notifications on',
    () => jest.spyOn(permissions, 'areNotificationsGranted').mockResolvedValue(true),
    false,
  ],
  ['in another market', () => jest.replaceProperty(Config, 'COUNTRY', 'th'), false],
])('%s the reminder shows: %s', async (_, change, isShown) => {
  change();

  expect(await open()).toBe(isShown);
  expect(events()).toEqual(isShown ? ['app_launched', 'impression'] : ['app_launched']);
});

test('the reminder leads to the settings, and stays away once it is closed', async () => {
  const openSettings = jest.spyOn(links, 'openSettings').mockRejectedValue(new Error('none'));
  await open();

  await fireEventAsync.press(screen.getByText('open.settings'));
  await fireEventAsync.press(screen.getByLabelText('kit.close'));
  await screen.unmountAsync();

  expect(await open()).toBe(false);
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(events()).toEqual(['app_launched', 'impression', 'open_setting', 'close']);
});
