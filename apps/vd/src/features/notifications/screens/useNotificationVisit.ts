import { NotificationAnalyticsActions, useAnalytics } from '@vd/shell/hooks';
import { useEffect, useState } from 'react';
import { useBraze } from '../content-cards/useBraze';

/** Brings the list up to date while it is open, and the number on the bell with it. */
export function useNotificationVisit() {
  const { contentCards, loadCachedCards, refreshCards, setNotificationBadge } = useBraze();
  const { notificationCenterAnalytics } = useAnalytics();
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    notificationCenterAnalytics.sendAnalytics(NotificationAnalyticsActions.PageLoading);
  }, [notificationCenterAnalytics]);

  useEffect(() => {
    // What the phone holds shows at once, also without a network.
    Promise.all([loadCachedCards(), refreshCards()]).then(() => setLoaded(true));
  }, [loadCachedCards, refreshCards]);

  useEffect(() => {
    setNotificationBadge(contentCards.filter(({ viewed }) => !viewed).length);
  }, [contentCards, setNotificationBadge]);

  return { isLoaded };
}
