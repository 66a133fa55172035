import { lazyScreen } from '@core/navigation';
import { LeadsPlaceholder } from '@vd/domain/home/LeadsPlaceholder';

// The widgets of the home screen, by the names that the server gives them.
export { NotificationSettingsBanner } from '@vd/domain/notifications/opt-in-reminder/NotificationSettingsBanner';
export { AnnouncementEmpty } from '@vd/features/dashboard/widgets/content/AnnouncementEmpty';
export { CustomWidgetOne } from '@vd/features/dashboard/widgets/content/CustomWidgetOne';
export { CustomWidgetTwo } from '@vd/features/dashboard/widgets/content/CustomWidgetTwo';
export { ImageBannerWidgetTypeOne } from '@vd/features/dashboard/widgets/content/ImageBannerWidgetTypeOne';
export { InsightEmpty } from '@vd/features/dashboard/widgets/content/InsightEmpty';
export { Insight } from '@vd/features/dashboard/widgets/insights/Insight';
export { ListingCount } from '@vd/features/dashboard/widgets/listings/ListingCount';
export { ListingCountEmpty } from '@vd/features/dashboard/widgets/listings/ListingCountEmpty';
export { MessageCounts } from '@vd/features/dashboard/widgets/messages/MessageCounts';
export {
  MessageCountsNoActiveListing,
  MessageCountsNoMessageMYID,
  MessageCountsNoMessageSG,
  MessageCountsNoMessageTH,
} from '@vd/features/dashboard/widgets/messages/noMessages';
export { PendingPayment } from '@vd/features/dashboard/widgets/package/PendingPayment';
export { Subscription } from '@vd/features/dashboard/widgets/package/Subscription';
export { SubscriptionEmpty } from '@vd/features/dashboard/widgets/package/SubscriptionEmpty';
export { LeadManagementEmpty } from '@vd/features/leads/widget/LeadManagementEmpty';

/** The ways to reach an enquirer need much code. */
export const LeadManagement = lazyScreen(
  async () => (await import('@vd/features/leads/widget/LeadManagement')).LeadManagement,
  <LeadsPlaceholder />,
);

/** For few agents. */
export const AgentRatingReview = lazyScreen(
  async () => (await import('@vd/features/ratings/widget/AgentRatingReview')).AgentRatingReview,
);
