import { AgentScope } from '@core/lifecycle';
import { crashReporter } from '@platform/crash-reports';
import { type ContentCard, messaging } from '@platform/messaging';
import { act, renderHook } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { useBraze } from '@vd/domain/notifications/useBraze';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import { BrazeProvider } from './BrazeProvider';
import { filterContentCards } from './filterContentCards';

const card = (id: string, changes: Partial<ContentCard> = {}, extras = {}): ContentCard => ({
  id,
  title: 'Photos sell',
  cardDescription: 'Listings with ten photos get twice as many enquiries.',
  created: 1,
  viewed: false,
  clicked: false,
  dismissed: false,
  pinned: false,
  ...changes,
  extras: {
    mobileIcon: 'BellOutline',
    widgetType: 'deskora_notifications_center',
    bu: 'deskora',
    marketplace: 'sg',
    ...extras,
  },
});

const url = 'https://help.example';
const button = { button1Label: 'Read more', button1Behaviour: 'newtab' };

test.each<[string, boolean, ContentCard]>([
  ['with the longest title', true, card('1', { title: 't'.repeat(40) })],
  ['with a longer title', false, card('1', { title: 't'.repeat(41) })],
  ['with a longer description', false, card('1', { cardDescription: 't'.repeat(451) })],
  ['without an icon', false, card('1', {}, { mobileIcon: '' })],
  ['without a date', false, card('1', { created: 0 })],
  ['with a button', true, card('1', { url }, button)],
  ['with a button that leads nowhere', false, card('1', {}, button)],
  [
    'with a button of another kind',
    false,
    card('1', { url }, { ...button, button1Behaviour: 'x' }),
  ],
  ['with a button without a text', false, card('1', { url }, { button1Behaviour: 'newtab' })],
  [
    'with a longer text on the button',
    false,
    card('1', { url }, { ...button, button1Label: 't'.repeat(21) }),
  ],
  ['that was put away', false, card('1', { dismissed: true })],
  ['for another market', false, card('1', {}, { marketplace: 'my' })],
  ['for another place', false, card('1', {}, { widgetType: 'banner' })],
])('a card %s is shown: %s', (_, isShown, given) => {
  expect(filterContentCards([given])).toEqual(isShown ? [given] : []);
});

describe('the notification centre', () => {
  let store: AppStore;
  let announce: (() => void) | undefined;
  let cards: jest.SpyInstance;
  let report: jest.SpyInstance;

  beforeEach(() => {
    jest.restoreAllMocks();
    jest.useFakeTimers();
    store = new AppStore();
    store.features.data = { DESKORA_NOTIFICATION_CENTER: true };
    jest.spyOn(messaging, 'onCards').mockImplementation((listener) => {
      announce = listener;
      return () => {
        announce = undefined;
      };
    });
    cards = jest
      .spyOn(messaging, 'cards')
      .mockResolvedValue([
        card('old'),
        card('new', { created: 3, viewed: true }),
        card('pinned', { pinned: true }),
      ]);
    report = jest.spyOn(crashReporter, 'captureException').mockImplementation();
  });

  const open = () =>
    renderHook(useBraze, {
      wrapper: ({ children }: PropsWithChildren) => (
        <StoreProvider value={store}>
          <BrazeProvider>{children}</BrazeProvider>
        </StoreProvider>
      ),
    }).result;
  const update = () => act(async () => announce?.());
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  test('holds the cards of the agent, and what was done with them', async () => {
    const braze = open();
    await update();
    const ids = () => braze.current.contentCards.map(({ id }) => id);
    expect([ids(), braze.current.notificationBadge]).toEqual([['pinned', 'new', 'old'], 2]);

    jest.spyOn(messaging, 'logCardDismissed').mockRejectedValue(new Error('offline'));
    await act(() => braze.current.handleDismissCard('new'));
    await act(() => braze.current.handleCardViewed('old'));
    expect(ids()).toEqual(['pinned', 'old']);
    expect(braze.current.contentCards[1]).toMatchObject({ viewed: true, clicked: false });
    expect(report.mock.lastCall[1]).toMatchObject({
      tags: { operation: 'card_dismissed' },
      extras: { cardId: 'new' },
    });

    await act(() => AgentScope.empty());
    expect([ids(), braze.current.notificationBadge]).toEqual([[], undefined]);
  });

  test('asks for news every minute while it is on, and not while it is off', async () => {
    const request = jest.spyOn(messaging, 'requestCards').mockResolvedValue();
    open();
    await wait(120_000);
    expect(request).toHaveBeenCalledTimes(2);

    act(() => store.features.clear());
    await wait(120_000);
    expect(request).toHaveBeenCalledTimes(2);
    expect(announce).toBeUndefined();
  });

  test('tries three times more to read the cards, then reports', async () => {
    cards.mockRejectedValue(new Error('no cache'));
    open();
    await update();
    await wait(1000 + 2000 + 2999);
    expect([cards.mock.calls.length, report.mock.calls.length]).toEqual([3, 0]);
    await wait(1);
    expect([cards.mock.calls.length, report.mock.calls.length]).toEqual([4, 1]);

    await update();
    expect(report).toHaveBeenCalledTimes(2);
  });
});
