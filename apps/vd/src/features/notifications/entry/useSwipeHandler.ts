import { NotificationAnalyticsActions, useAnalytics } from '@vd/shell/hooks';
import type { Notification } from '../createMapNotification';

/** The time in which an agent sees that the swipe has done something, in milliseconds. */
const rest = 300;

/** What an entry does once one of its panels is open. A panel opens against the swipe. */
export function useSwipeHandler(notification: Notification, close: () => void) {
  const { notificationCenterAnalytics } = useAnalytics();
  const { notificationItem, markAsRead, markAsDismissed } = notification;
  const { id, notRead } = notificationItem;

  const report = (action: string) =>
    notificationCenterAnalytics.sendAnalytics(action, {
      notification_id: id,
      is_read: !notRead,
      app_action_type: 'swipe',
    });

  return (panel: 'left' | 'right') => {
    if (panel === 'right') {
      report(NotificationAnalyticsActions.CardDelete);
      markAsDismissed(id);
      return;
    }
    if (notRead) {
      report(NotificationAnalyticsActions.CardMarkedRead);
      markAsRead(id);
    }
    setTimeout(close, rest);
  };
}
