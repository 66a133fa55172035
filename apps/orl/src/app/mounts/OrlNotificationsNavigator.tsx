import { lazyScreen } from '@core/navigation';
import { NotificationsNavigator } from '@orl/features/notifications/NotificationsNavigator';

const SubscriptionScreen = lazyScreen(
  async () =>
    (await import('@orl/features/dashboard/contract/SubscriptionScreen')).SubscriptionScreen,
);

/** The tab of the notifications, which also holds the page of the agent's package. */
export const OrlNotificationsNavigator = () => (
  <NotificationsNavigator Subscriptions={SubscriptionScreen} />
);
