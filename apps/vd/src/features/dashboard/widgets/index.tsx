import { lazyScreen } from '@core/navigation';
import { LeadsPlaceholder } from '../home/LeadsPlaceholder';

// The widgets of the home screen, by the names that the server gives them.
export { NotificationSettingsBanner } from '@vd/features/notifications/opt-in-reminder/NotificationSettingsBanner';
export { AnnouncementEmpty } from './content/AnnouncementEmpty';
export { CustomWidgetOne } from './content/CustomWidgetOne';
export { CustomWidgetTwo } from './content/CustomWidgetTwo';
export { ImageBannerWidgetTypeOne } from './content/ImageBannerWidgetTypeOne';
export { InsightEmpty } from './content/InsightEmpty';
export { Insight } from './insights/Insight';
export { LeadManagementEmpty } from './leads/LeadManagementEmpty';
export { ListingCount } from './listings/ListingCount';
export { ListingCountEmpty } from './listings/ListingCountEmpty';
export { MessageCounts } from './messages/MessageCounts';
export {
  MessageCountsNoActiveListing,
  MessageCountsNoMessageMYID,
  MessageCountsNoMessageSG,
  MessageCountsNoMessageTH,
} from './messages/noMessages';
export { PendingPayment } from './package/PendingPayment';
export { Subscription } from './package/Subscription';
export { SubscriptionEmpty } from './package/SubscriptionEmpty';

/** The ways to reach an enquirer need much code. */
export const LeadManagement = lazyScreen(
  async () => (await import('./leads/LeadManagement')).LeadManagement,
  <LeadsPlaceholder />,
);

/** For few agents. */
export const AgentRatingReview = lazyScreen(
  async () => (await import('@vd/features/ratings/widget/AgentRatingReview')).AgentRatingReview,
);
