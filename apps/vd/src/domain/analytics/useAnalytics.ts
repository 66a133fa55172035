import type { MediaClass } from '@vd/base/constants/mediaCodes';
import { useMemo } from 'react';
import type { SegmentAnalytics } from './createSegmentAnalytics';
import { MEDIA_ANALYTICS_ACTIONS } from './MEDIA_ANALYTICS_ACTIONS';
import { useSegment } from './useSegment';

export function useAnalytics() {
  const analytics = useSegment();
  return useMemo(() => createAnalyticsGroups(analytics), [analytics]);
}

type Properties = Readonly<Record<string, unknown>>;
type ListingId = number | string;

/** The events of each area of the app, under the category by which reports find them. */
function createAnalyticsGroups({
  sendEvent,
  sendPageView,
  segmentIdentify,
}: Pick<SegmentAnalytics, 'sendEvent' | 'sendPageView' | 'segmentIdentify'>) {
  /** Events with names of their own. */
  const named = (category: string) => ({
    sendAnalytics: (event: string, properties?: Properties, label?: string) =>
      sendEvent(category, event, properties, label),
  });

  /** One event, whose label says what was done. */
  const labelled = (category: string, event: string) => ({
    sendAnalytics: (properties: Properties, label?: string) =>
      sendEvent(category, event, properties, label),
  });

  /** Events whose name comes last. */
  const namedLast = (category: string) => ({
    sendAnalytics: (properties: Properties, event: string) =>
      sendEvent(category, event, properties),
  });

  const listings = named('Manage Listings');
  const uploadSender =
    (outcome: 'ATTEMPTED' | 'SUCCESS' | 'FAILURE') =>
    (mediaClass: MediaClass, properties?: Properties) => {
      const event = MEDIA_ANALYTICS_ACTIONS[outcome][mediaClass];
      if (event) listings.sendAnalytics(event, properties);
    };

  return {
    dashboardAnalytics: named('Dashboard'),
    leadManagementAnalytics: named('Lead Management'),
    agentFeedbackAnalytics: named('Agent Feedback'),
    notificationOptInAnalytics: named('Notification Opt In'),
    notificationCenterAnalytics: named('Notification Centre'),
    othersAnalytics: named('Others'),
    traceAppLoad: named('App Load'),
    listingRankAnalytics: named('Listing Rank'),
    profileActionsAnalytics: named('Profile'),
    trendwellAnalytics: named('Trendwell'),
    packUpgradeAnalytics: named('Package Upgrade'),
    bulkActionsAnalytics: named('Bulk Actions'),
    toolsAnalytics: named('Tools'),

    listingManagementEvent: labelled('Listing Management', 'listing_management'),
    listingTransparencyEvent: labelled('Listing Transparency', 'listing_transparency'),
    zipponProAnalytics: labelled('Zippon Pro', 'zippon_pro'),
    aiVideoAnalytics: labelled('AI Video', 'ai_video'),
    invalidLocationAnalytics: labelled('Invalid Location', 'invalid_location'),

    upsellAnalytics: namedLast('Upsell'),
    feedbackAnalytics: namedLast('Feedback'),

    adproductAnalytics: {
      sendAnalytics: (category: string, action: string, properties?: Properties, label?: string) =>
        sendEvent(category, action, properties, label, action),
    },

    manageListingsAnalytics: {
      ...listings,
      sendUploadAttemptedEvent: uploadSender('ATTEMPTED'),
      sendUploadSuccessFulEvent: uploadSender('SUCCESS'),
      sendUploadFailureEvent: uploadSender('FAILURE'),
      sendListingCreationEvent: (ListingId: ListingId) =>
        listings.sendAnalytics('Listing Created', { ListingId }),
      sendListingActivationEvent: (ListingId: ListingId) =>
        listings.sendAnalytics('Listing Activated', { ListingId }),
    },

    pageViewAnalytics: { sendPageView: (screen: string) => sendPageView(screen) },
    /** To be called right after a login. */
    initiateSession: segmentIdentify,
  };
}
