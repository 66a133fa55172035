/*
 * Runs the session's context providers and the hook that counts cards against a sandboxed service,
 * all wrapped by one helper that supplies toggles, user and client. The providers nest because the
 * Trendwell badge depends on the feature toggles and on the user's creation date. Requests go to
 * the sandbox, which records them and can hold an answer back, so the order of replies is under
 * the test's control.
 */
import { FeatureToggleContext } from '@orl/base/FeatureToggleContext';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { type ContentCard, messaging } from '@platform/messaging';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppStateProvider, useAppStates } from './AppStateProvider';
import { TrendwellProvider, useTrendwell } from './TrendwellProvider';
import { useBrazeInitializer } from './useBrazeInitializer';
import type { User } from './useUser';
import { UserContext } from './useUser';

/**
 * The client is made once for each call, outside the returned component, so that rendering again
 * keeps the same one.
 */
function around(featureFlag: object, user: Partial<User> = {}) {
  const client = newClient();
  return ({ children }: PropsWithChildren) => (
    <GraphqlProvider value={client}>
      <FeatureToggleContext value={{ featureFlag }}>
        <UserContext value={{ user: { id: '1', ...user } }}>
          <AppStateProvider>
            <TrendwellProvider>{children}</TrendwellProvider>
          </AppStateProvider>
        </UserContext>
      </FeatureToggleContext>
    </GraphqlProvider>
  );
}

/**
 * Equal to the release date to the last digit. The dates are compared as text with a strict
 * "greater than", so this agent still counts as one from before, and one microsecond more makes a
 * later one.
 */
const before = '2024-12-09 00:00:00.000000';
const after = '2024-12-09 00:00:00.000001';

test.each([
  [true, before, [true, false, true]],
  [true, after, [false, false, true]],
  [false, before, [false, false, false]],
])(
  'with Trendwell %s, an agent of %s sees the badge: at first, once introduced, with news',
  async (...given) => {
    const [enableTrendwell, createdDate, expected] = given;
    await signIn();
    const { result } = renderHook(() => ({ ...useTrendwell(), ...useAppStates() }), {
      wrapper: around({ enableTrendwell }, { createdDate }),
    });
    const badges = [result.current.showMenuBadge];

    act(() => result.current.setShowTrendwellIntroPopup(false));
    badges.push(result.current.showMenuBadge);
    await act(() => result.current.fetchUnreadNotificationsCount());
    badges.push(result.current.showMenuBadge);

    expect(badges).toEqual(expected);
    // With the toggle off the fetch must not reach the service at all, so no request is recorded.
    expect(sandbox.requests).toHaveLength(enableTrendwell ? 1 : 0);
  },
);

test('a late answer does not replace the newest count of unread notifications', async () => {
  await signIn();
  const { result } = renderHook(useTrendwell, { wrapper: around({ enableTrendwell: true }) });
  const body = { data: { twNotificationUnreadCount: { count: 9 } } };
  // Only the first request meets this answer of 9, and it is held until the release; the second
  // gets the sandbox's usual 3.
  sandbox.faults.order({ request: 'UnreadCount$', status: 200, body, hold: true });

  const late = result.current.fetchUnreadNotificationsCount();
  // The first request has to be out before the second starts, or the held answer could go to the
  // wrong one.
  await waitFor(() => expect(sandbox.requests).toHaveLength(1));
  await act(() => result.current.fetchUnreadNotificationsCount());
  sandbox.faults.release();
  await act(() => late);

  expect(result.current.unreadNotificationsCount.unread).toBe(3);
});

test.each<[() => unknown]>([[useAppStates], [useTrendwell]])(
  '%p asks for its provider',
  (useIt) => {
    // React logs errors thrown while rendering, which would clutter the output of a passing test.
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => renderHook(useIt)).toThrow(/must be used within a \w+Provider/);
  },
);

test('the cards that an agent has not seen are counted, as far as they are theirs', async () => {
  const card = (viewed: boolean, projectType: string) =>
    ({ created: 1, viewed, extras: { type: 'general', projectType } }) as unknown as ContentCard;
  // One unseen, one seen and one unseen for specialists: without the specialist package only the
  // first counts, which gives 1.
  const cards = [card(false, ''), card(true, ''), card(false, 'specialist')];
  let update = () => {};
  jest.spyOn(messaging, 'cards').mockResolvedValue(cards);
  jest.spyOn(messaging, 'onCards').mockImplementation((listener) => {
    update = listener;
    return () => {};
  });
  const changeUser = jest.spyOn(messaging, 'changeUser').mockImplementation();

  const { result } = renderHook(useBrazeInitializer, {
    wrapper: around({ specialistPackage: false }, { wendleUserName: 'w1' }),
  });
  // Nothing is counted until the listener reports cards, so the badge is undefined and not 0.
  expect(result.current.notificationBadge).toBeUndefined();
  act(() => update());

  await waitFor(() => expect(result.current.notificationBadge).toBe(1));
  // Setting the badge renders the hook again, but the unchanged user is not announced a second
  // time.
  expect(changeUser.mock.calls).toEqual([['w1']]);
});
