import {
  LEAD_MANAGEMENT,
  LISTING_CREATION,
  LISTING_PREVIEW,
  RouteNames,
  UNIFIED_LPI,
} from '@orl/shell/navigation/routeNames';
import type { User } from '@orl/shell/providers';
import type { PagePayload } from './readPageMessage';

interface Redirection {
  route: string;
  params?: object;
}

/** Where the listing management leads; nothing for a page that the app does not have. */
export function getRedirectionConfig(
  { page, id, url, listingTitle }: PagePayload,
  user?: User,
): Redirection | undefined {
  const { featureToggle = {} } = user ?? {};
  const flags = {
    unifiedAdProductAppEnabled: featureToggle.isUnifiedAdProductAppEnabled,
    nkvPackageAppEnabled: featureToggle.isNkvPackageAppEnabled,
    autoFillWithAiV2Enabled: featureToggle.isLcv3AutoFillWithAiV2Enabled,
  };
  const editing = { route: LISTING_CREATION, params: { id, ...flags } };
  const report = { route: RouteNames.AgentListingReportRouteName };
  const redirections: Partial<Record<string, Redirection | false>> = {
    createListing: { route: LISTING_CREATION, params: flags },
    editListing: editing,
    addListingLegacyORL: editing,
    editListingLegacyORL: editing,
    listingOverviewLegacyORL: report,
    listingReportingLegacyORL: report,
    subscriptionLegacyORL: { route: RouteNames.SubscriptionRouteName },
    leadManagementLegacyORL: {
      route: LEAD_MANAGEMENT,
      params: { screen: LEAD_MANAGEMENT, params: { listingId: id } },
    },
    listingPreviewLegacyORL: !!url && { route: LISTING_PREVIEW, params: { url, listingTitle } },
    listingPerformanceInsights: !!url && { route: UNIFIED_LPI, params: { listingId: id } },
  };
  return (Object.hasOwn(redirections, page) && redirections[page]) || undefined;
}
