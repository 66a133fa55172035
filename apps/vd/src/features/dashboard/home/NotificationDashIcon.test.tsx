import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { type Braze, BrazeContext } from '@vd/domain/notifications/BrazeContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { NotificationDashIcon } from './NotificationDashIcon';

const refreshCards = jest.fn();
const onPressNotification = jest.fn();

function open(isOn: boolean, notificationBadge?: number) {
  const store = new AppStore();
  store.features.data = { DESKORA_NOTIFICATION_CENTER: isOn };
  const braze: Partial<Braze> = { refreshCards, notificationBadge };
  render(
    <StoreProvider value={store}>
      <BrazeContext.Provider value={braze as Braze}>
        <NotificationDashIcon onPressNotification={onPressNotification} />
      </BrazeContext.Provider>
    </StoreProvider>,
  );
}

test.each([
  [undefined, null],
  [0, null],
  [120, '99+'],
])('with %s unread cards the badge reads %s', (count, badge) => {
  open(true, count);
  fireEvent.press(screen.getByTestId('notification-icon'));

  expect(screen.queryByTestId('badge-count')?.props.children ?? null).toBe(badge);
  expect(refreshCards).toHaveBeenCalledTimes(1);
  expect(onPressNotification).toHaveBeenCalledTimes(1);
});

test('there is no bell while the notification centre is off', () => {
  open(false, 3);

  expect(screen.toJSON()).toBeNull();
  expect(refreshCards).not.toHaveBeenCalled();
});

afterEach(() => jest.clearAllMocks());
