import { Newest } from '@core/lifecycle';
import { useCallback, useState } from 'react';
import { useGraphqlClient } from '../graphql';
import { useFeatureToggle } from './FeatureToggleContext';

const UNREAD_COUNT = `
  query twNotificationUnreadCount($getCount: Boolean) {
    twNotificationUnreadCount(getCount: $getCount) { count hasUnreadNotifications }
  }
`;

interface Reply {
  twNotificationUnreadCount: { count: number };
}

/** The unread notifications of the agent's watchlists. */
export function useGetUnreadNotificationsCount() {
  const client = useGraphqlClient();
  const isEnabled = !!useFeatureToggle().featureFlag?.enableTrendwell;
  const [requests] = useState(() => new Newest());
  const [unreadNotificationsCount, setCount] = useState({ unread: 0 });

  const fetchUnreadNotificationsCount = useCallback(async () => {
    if (!isEnabled) return;
    const isNewest = requests.begin();
    try {
      const { twNotificationUnreadCount } = await client.query<Reply>({
        query: UNREAD_COUNT,
        variables: { getCount: true },
        fetchPolicy: 'no-cache',
      });
      if (isNewest()) setCount({ unread: twNotificationUnreadCount.count });
    } catch {
      // The badge stays as it was; the client has reported the failure.
    }
  }, [client, isEnabled, requests]);

  return { unreadNotificationsCount, fetchUnreadNotificationsCount };
}
