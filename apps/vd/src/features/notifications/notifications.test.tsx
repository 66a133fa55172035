import type { ContentCard } from '@platform/messaging';
import { render, renderHook, screen } from '@testing-library/react-native';
import { provideHost } from '@vd/base/host';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { localeContext } from '@vd/base/locale/localeContext';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import type { PropsWithChildren } from 'react';
import { createMapNotification } from './createMapNotification';
import { FromNow, useSwipeHandler } from './entry/NotificationEntry';
import { texts } from './texts/en';

const url = 'https://help.example';
const operations = { markAsRead: jest.fn(), markAsViewed: jest.fn(), markAsDismissed: jest.fn() };
const sendEvent = jest.fn();

const notificationOf = (changes: Partial<ContentCard> = {}, extras = {}) =>
  createMapNotification(
    operations,
    [],
  )({
    id: '7',
    title: 'Photos sell',
    cardDescription: 'Ten are enough.',
    created: 1,
    viewed: false,
    clicked: false,
    dismissed: false,
    pinned: false,
    ...changes,
    extras,
  });

const Providers = ({ children }: PropsWithChildren) => (
  <localeContext.Provider value={{ locale: 'en', formatMessage: createFormatMessage(texts) }}>
    <segmentAnalyticsContext.Provider value={{ sendEvent } as never}>
      {children}
    </segmentAnalyticsContext.Provider>
  </localeContext.Provider>
);

beforeEach(() => jest.clearAllMocks());

test.each([
  [{ url }, 'newtab', ['newtab', url]],
  [{}, 'newtab', [undefined, undefined]],
  [{}, 'expanded', ['expanded', undefined]],
  [{ url }, 'other', [undefined, undefined]],
])('a card with %j and the behaviour %s does %j', (card, clickBehaviour, expected) => {
  const { notificationItem: item } = notificationOf(card, { clickBehaviour });
  expect([item.clickBehaviour, item.url]).toEqual(expected);
});

test('the button of a card needs an address, and opens it under the title', () => {
  const openLink = jest.fn();
  provideHost({ openLink });
  const extras = { button1Label: 'Read more' };
  expect(notificationOf({}, extras).notificationItem.ctaButton1).toBeUndefined();

  notificationOf({ url }, extras).notificationItem.ctaButton1?.onPress();
  expect(openLink).toHaveBeenCalledWith(url, 'Photos sell');
});

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

test.each([
  [0, '1s'],
  [59, '59s'],
  [59.5, '1m'],
  [89, '1m'],
  [90, '2m'],
  [59.5 * minute, '1h'],
  [90 * minute, '2h'],
  [23.5 * hour, '1d'],
  [36 * hour, '2d'],
  [-10 * day, '10d'],
])('%d seconds are %s', (age, text) => {
  jest.useFakeTimers({ now: 1e12 });
  render(<FromNow created={new Date(1e12 - age * 1000)} />, { wrapper: Providers });
  expect(screen.getByText(text)).toBeVisible();
  jest.useRealTimers();
});

test.each([
  ['right', false, 'markAsRead', 'notification_card_mark_read'],
  ['right', true, undefined, undefined],
  ['left', false, 'markAsDismissed', 'notification_card_delete'],
  ['left', true, 'markAsDismissed', 'notification_card_delete'],
] as const)(
  'a swipe to the %s of a card that was read: %s, runs %s',
  (to, clicked, done, event) => {
    jest.useFakeTimers();
    const close = jest.fn();
    const { result } = renderHook(() => useSwipeHandler(notificationOf({ clicked }), close), {
      wrapper: Providers,
    });
    result.current(to === 'right' ? 'left' : 'right');

    for (const [name, operation] of Object.entries(operations)) {
      expect(operation.mock.calls).toEqual(name === done ? [['7']] : []);
    }
    const properties = { notification_id: '7', is_read: clicked, app_action_type: 'swipe' };
    expect(sendEvent.mock.calls.map(([, ...sent]) => sent.slice(0, 2))).toEqual(
      event ? [[event, properties]] : [],
    );
    jest.runAllTimers();
    expect(close).toHaveBeenCalledTimes(to === 'right' ? 1 : 0);
    jest.useRealTimers();
  },
);
