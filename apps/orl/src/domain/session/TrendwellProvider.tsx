/*
 * Holds the unread count, works out whether the menu button is marked, and shares both along with
 * the function that fetches the count. The provider does not fetch by itself: a consumer calls the
 * function, the reply goes into state, and the next render derives the badge from it, the feature
 * flag, the intro flag and the user. It has to sit below the providers of the GraphQL client and
 * of the app states, whose hooks throw without them.
 */
import { Newest } from '@core/lifecycle';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';
import { useAppStates } from './AppStateProvider';
import { isUserSignedUpAfterTWRelease } from './isUserSignedUpAfterTWRelease';
import { useUser } from './useUser';

interface Trendwell extends ReturnType<typeof useGetUnreadNotificationsCount> {
  /** Whether the menu button is marked: something is unread, or new to the agent. */
  showMenuBadge: boolean;
}

const TrendwellContext = createContext<Trendwell | null>(null);

export function TrendwellProvider({ children }: PropsWithChildren) {
  const { user } = useUser();
  const isEnabled = !!useFeatureToggle().featureFlag?.enableTrendwell;
  const { showTrendwellIntroPopup } = useAppStates();
  const { unreadNotificationsCount, fetchUnreadNotificationsCount } =
    useGetUnreadNotificationsCount();
  const isIntroDue = showTrendwellIntroPopup && !isUserSignedUpAfterTWRelease(user);
  // With the feature on, 0 unread and a due intro still mark the button; with it off, neither
  // counts.
  const showMenuBadge = isEnabled && (unreadNotificationsCount.unread > 0 || isIntroDue);

  const value = useMemo(
    () => ({ unreadNotificationsCount, fetchUnreadNotificationsCount, showMenuBadge }),
    [unreadNotificationsCount, fetchUnreadNotificationsCount, showMenuBadge],
  );
  return <TrendwellContext value={value}>{children}</TrendwellContext>;
}

export function useTrendwell() {
  const trendwell = useContext(TrendwellContext);
  if (!trendwell) throw new Error('useTrendwell must be used within a TrendwellProvider');
  return trendwell;
}

const UNREAD_COUNT = `
  query twNotificationUnreadCount($getCount: Boolean) {
    twNotificationUnreadCount(getCount: $getCount) { count hasUnreadNotifications }
  }
`;

interface Reply {
  twNotificationUnreadCount: { count: number };
}

/** The unread notifications of the agent's watchlists. */
function useGetUnreadNotificationsCount() {
  const client = useGraphqlClient();
  const isEnabled = !!useFeatureToggle().featureFlag?.enableTrendwell;
  // Made once and kept for the life of the provider. A new one on each render would lose track of
  // requests still under way.
  const [requests] = useState(() => new Newest());
  const [unreadNotificationsCount, setCount] = useState({ unread: 0 });

  // Settles without an error even when the query fails, so callers such as MenuButton need not
  // await or catch it.
  const fetchUnreadNotificationsCount = useCallback(async () => {
    // With the feature off no request goes out, which spares callers the check.
    if (!isEnabled) return;
    const isNewest = requests.begin();
    try {
      const { twNotificationUnreadCount } = await client.query<Reply>({
        query: UNREAD_COUNT,
        variables: { getCount: true },
        fetchPolicy: 'no-cache',
      });
      // Replies can arrive out of order. If a second call begins before the first is answered, the
      // first reply is dropped, so an older count cannot replace a newer one.
      if (isNewest()) setCount({ unread: twNotificationUnreadCount.count });
    } catch {
      // The badge stays as it was; the client has reported the failure.
    }
  }, [client, isEnabled, requests]);

  return { unreadNotificationsCount, fetchUnreadNotificationsCount };
}
