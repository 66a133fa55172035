/*
 * Tests where links lead, and drives the whole notifications tab with a mocked message service.
 * `open` renders the navigator inside the providers it needs, and `followService` lets a test play
 * the service that announces cards. Mocks must be in place before `open`, because the screen
 * fetches and subscribes as soon as it mounts.
 */
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { Notification } from '@orl/base/application/Notification';
import { FeatureToggleContext } from '@orl/base/FeatureToggleContext';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { AppStateProvider } from '@orl/domain/session/AppStateProvider';
import { TrendwellProvider } from '@orl/domain/session/TrendwellProvider';
import { newClient } from '@orl/testing/sandbox';
import { links } from '@platform/links';
import { type ContentCard, messaging } from '@platform/messaging';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { followNotification } from './Notifications';
import { NotificationsNavigator } from './NotificationsNavigator';

// An undefined route stands for a link that leaves the app. The third and fourth rows keep the
// fallback: the right scheme with a path that isn't known exactly.
test.each([
  ['deskora://app/listings', 'ListingsNavigator'],
  ['deskora://app/subscription', 'Subscription'],
  ['deskora://app/listings?status=1', 'Dashboard'],
  ['deskora://listings', 'Dashboard'],
  ['https://orlenta.example/news', undefined],
])('the link %s leads to the route %s', (link, route) => {
  const openOutside = jest.spyOn(links, 'open').mockResolvedValue(true);
  const navigate = jest.fn();
  followNotification(link, navigate);
  // Compares the complete call lists, so a link that went both ways, or twice, would fail.
  expect(navigate.mock.calls).toEqual(route ? [[route]] : []);
  expect(openOutside.mock.calls).toEqual(route ? [] : [[link]]);
});

/**
 * The date grows with the id, a day for each step: card 2 gets 172,800 and is newer than card 1.
 */
const card = (id: string, given: Partial<ContentCard> = {}): ContentCard => ({
  id,
  title: `Title ${id}`,
  created: Number(id) * 86_400,
  viewed: false,
  clicked: false,
  dismissed: false,
  pinned: false,
  extras: { type: 'general' },
  ...given,
});

function open(specialistPackage = true) {
  const client = newClient();
  return render(
    <FeatureToggleContext value={{ featureFlag: { specialistPackage } }}>
      <GraphqlProvider value={client}>
        <AppStateProvider>
          <TrendwellProvider>
            <NavigationContainer>
              <NotificationsNavigator Subscriptions={() => null} />
            </NavigationContainer>
          </TrendwellProvider>
        </AppStateProvider>
      </GraphqlProvider>
    </FeatureToggleContext>,
  );
}

/** Gives how the service tells of new cards. */
function followService() {
  // Does nothing until the screen subscribes. The returned function looks `tell` up when it is
  // called, so it reaches a listener that was registered after `followService` returned.
  let tell = () => {};
  jest.spyOn(messaging, 'onCards').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  return () => tell();
}

test('the agent reads the newest first, and a card that was opened is no longer marked', async () => {
  // With the specialist package off, card 3 drops out, and card 4 does so for want of a type.
  // Cards 2 and 1 remain, given in the wrong order on purpose of the sorting.
  const specialist = { type: 'general', projectType: 'specialist' };
  const cards = [
    card('1'),
    card('3', { extras: specialist }),
    card('2'),
    card('4', { extras: {} }),
  ];
  const load = jest.spyOn(messaging, 'cards').mockResolvedValue(cards);
  const request = jest.spyOn(messaging, 'requestCards').mockResolvedValue();
  const tell = followService();
  const seen = jest.spyOn(messaging, 'logCardImpression').mockResolvedValue();
  const clicked = jest.spyOn(messaging, 'logCardClicked').mockResolvedValue();
  open(false);

  const [newest] = await screen.findAllByRole('button', { name: /Title/ });
  expect(screen.getAllByText(/^Title/).map((it) => it.props.children)).toEqual([
    'Title 2',
    'Title 1',
  ]);
  // The order matches the list, since the impressions are logged from the sorted cards.
  expect(seen.mock.calls).toEqual([['2'], ['1']]);

  expect(screen.getAllByLabelText('Unread')).toHaveLength(2);
  fireEvent.press(newest as never);
  // The mocked card still says that it isn't clicked, so this rests on the row's own memory of the
  // press.
  expect(within(newest as never).queryByLabelText('Unread')).toBeNull();
  expect(clicked.mock.calls).toEqual([['2']]);

  // Of the cards that come again only the new one is seen, and no longer counted at the tab.
  await waitFor(() => expect(request).toHaveBeenCalledTimes(1));
  // Changed after the first request has gone out, which proves that the first fetch is over; card
  // 5 can therefore arrive just through `tell`.
  load.mockResolvedValue([...cards, card('5')]);
  tell();
  // The second request comes because card 5 had not been viewed.
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2));
  expect(seen.mock.calls).toEqual([['2'], ['1'], ['5']]);
});

test('notifications that are switched on in the settings of the phone are no longer off', async () => {
  jest.spyOn(messaging, 'cards').mockResolvedValue([]);
  // Records the listeners that the app registers, so that the test can call them by hand.
  const follow = jest.spyOn(AppState, 'addEventListener');
  const isGranted = jest.spyOn(Notification, 'isNotificationPermissionGranted');
  // Off at the first check, on at later ones, as if the agent had changed the setting in between.
  isGranted.mockResolvedValueOnce(false).mockResolvedValue(true);
  open();
  expect(await screen.findByText('Notifications are off')).toBeVisible();

  act(() => {
    // Both states are played in turn, as when the agent leaves for the settings and comes back.
    for (const state of ['background', 'active'] as const) {
      for (const [, listener] of follow.mock.calls) listener(state);
    }
  });
  await waitFor(() => expect(screen.queryByText('Notifications are off')).toBeNull());
});

test('a failure leaves the list as it is, and is reported', async () => {
  const tell = followService();
  const report = jest.spyOn(errorReporter, 'reportHandledException').mockImplementation();
  const load = jest.spyOn(messaging, 'cards').mockResolvedValue([card('1')]);
  open();
  await screen.findByText('Title 1');

  // From here on each load fails, so the card that is still visible at the end must come from the
  // first fetch.
  load.mockRejectedValue(new Error('no cards'));
  tell();
  // Waits for the report first; otherwise the last line could pass before the failure had
  // happened.
  await waitFor(() => expect(report).toHaveBeenCalled());
  expect(screen.getByText('Title 1')).toBeVisible();
});
