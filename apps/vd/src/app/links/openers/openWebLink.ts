/*
 * Opens the screen that a portal address names. openWebLink parses the address, finds an opener by
 * the screen in the result and passes it all parameters. Some openers first write to the store, so
 * that the screen finds its state when it appears. Others check the market, a feature or an id and
 * open nothing when it does not fit.
 */
import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { agentProfileUrl } from '@vd/base/endpoints/urls';
import { type LinkParameters, parseUrlParameters } from '@vd/base/links/addresses';
import {
  AGENT_RATING_REVIEW,
  EDIT_PROFILE,
  LEADS,
  LIST,
  LISTING_PERFORMANCE,
  MODAL_WEB_VIEW,
  NOTIFICATION_CENTER,
  TRENDWELL_LIST_SCREEN,
  TRENDWELL_NOTIFICATIONS,
  UNIFIED_LPI,
} from '@vd/base/navigation/routes';
import { runWithConditionalDelay } from '@vd/base/utilities/runWithConditionalDelay';
import { runInAction } from 'mobx';
import { DeeplinkScreens } from '../DeeplinkScreens';
import type { LinkShell } from '../LinkShell';
import { mapLeadFilters } from '../mapLeadFilters';
import { mapWatchlistNotificationsFilters } from '../mapWatchlistNotificationsFilters';

type Opener = (shell: LinkShell, link: LinkParameters, isFromNotification: boolean) => void;

const openLeads: Opener = (shell, link, isFromNotification) => {
  const { leadId, listingId, source, watchlistId, downloadToken } = link;
  const { leads, downloadLeadsService } = shell.store;
  // Both values are set before the list opens and on each leads link, so a link without a
  // downloadToken also removes the token of an earlier one.
  runInAction(() => {
    leads.isDeeplink = isFromNotification;
    downloadLeadsService.downloadToken = downloadToken;
  });
  // A leadId leads to that one lead and the filters of the link are ignored; without it only the
  // filters count, and listingId, source and watchlistId are dropped.
  shell.openURL(
    LEADS,
    leadId
      ? { leadId, listingId, linkParamsSource: source, watchlistId }
      : { leadId: '', filters: mapLeadFilters(link) },
  );
};

/**
 * Called once for each kind of review link while the map is built; the opener it returns remembers
 * which filter to select. The parameters other than screen travel on as additionalParams.
 */
const openReviews =
  (isAllFilterSelected: boolean): Opener =>
  (shell, { screen, ...additionalParams }) => {
    const { store } = shell;
    const isAvailable =
      Config.COUNTRY === Countries.Sg &&
      Boolean(store.features.data['mobile-agent-rating']) &&
      store.profile.profileData?.webUser?.accountRule?.accountType === 'NORMAL';
    // This comes before the store is touched, so a refused link leaves the chosen filter as it
    // was. A profile without data also counts as not available.
    if (!isAvailable) return;
    runInAction(() => {
      store.agentRatingReview.isAllFilterSelected = isAllFilterSelected;
    });
    shell.openURL(AGENT_RATING_REVIEW, { entrySource: 'ARR-notification', additionalParams });
  };

/**
 * Blank entries vanish because flatMap flattens the empty array: "12, ,34" gives 12 and 34, still
 * as text.
 */
const idsOf = ({ listingIds = '' }: LinkParameters) =>
  listingIds.split(',').flatMap((id) => id.trim() || []);

/** The list opens a moment later, when the app has settled; with the listings named, if any are. */
const openListings =
  (paramsOf: (ids: string[]) => object): Opener =>
  (shell, link) =>
    runWithConditionalDelay(
      () =>
        shell.openURL(LIST, link.listingIds ? { queryParams: paramsOf(idsOf(link)) } : undefined),
      50,
    );

/**
 * Only the first id counts: "123,456" opens listing 123. A first entry such as "abc" gives NaN and
 * opens nothing. The feature flag then picks one of two screens for the same listing.
 */
const openListingPerformance: Opener = (shell, { listingIds = '' }) => {
  const [first = ''] = listingIds.split(',');
  const listingId = Number.parseInt(first, 10);
  if (Number.isNaN(listingId)) return;
  if (shell.store.features.data.unifiedLPI) {
    shell.openURL(UNIFIED_LPI, {
      listingId,
      isCalledViaDeepLink: true,
      entrySource: 'push_notification',
    });
  } else {
    shell.openURL(LISTING_PERFORMANCE, { listingId, isCalledViaDeepLink: true });
  }
};

/**
 * The type parameter filters notifications only when a watchlist is named; otherwise the list of
 * watchlists opens without parameters.
 */
const openWatchlists: Opener = (shell, { watchlistId, ...link }) =>
  watchlistId
    ? shell.openURL(TRENDWELL_NOTIFICATIONS, {
        watchlistId,
        filters: mapWatchlistNotificationsFilters(link),
        isDeeplink: true,
      })
    : shell.openURL(TRENDWELL_LIST_SCREEN);

const openAgentProfile: Opener = (shell) => {
  const uri = agentProfileUrl(shell.store.appState.locale);
  if (uri)
    shell.navigate(MODAL_WEB_VIEW, { uri, pullToRefreshDisabled: true, isRemoveHeader: true });
};

/**
 * The key may be undefined because an address can parse without a screen. The two kinds of listing
 * link differ in how ids reach the list: as an array under "listing_id[]", or joined as "12,34"
 * under listingId.
 */
const openers = new Map<string | undefined, Opener>([
  [DeeplinkScreens.LeadsManagement, openLeads],
  [DeeplinkScreens.AgentFeedbackAppealedReviews, openReviews(false)],
  [DeeplinkScreens.AgentFeedbackAllReviews, openReviews(true)],
  [DeeplinkScreens.ListingManagement, openListings((ids) => ({ 'listing_id[]': ids }))],
  [DeeplinkScreens.ListingManagementV3, openListings((ids) => ({ listingId: ids.join() }))],
  [DeeplinkScreens.Trendwell, openWatchlists],
  [DeeplinkScreens.Notifications, (shell) => shell.openURL(NOTIFICATION_CENTER)],
  [DeeplinkScreens.Account, (shell) => shell.openURL(EDIT_PROFILE)],
  [
    DeeplinkScreens.AccountAgentVerification,
    (shell) => shell.openURL(EDIT_PROFILE, { scrollToAgentVerification: true }),
  ],
  [DeeplinkScreens.ListingPerformance, openListingPerformance],
  [DeeplinkScreens.AgentProfileV3, openAgentProfile],
]);

/** Opens what a full web address of the portals names; any other address opens nothing. */
export const openWebLink = (shell: LinkShell, address: string, isFromNotification: boolean) => {
  // No address gives no link at all, while an address of another site gives an empty one, whose
  // missing screen finds no opener.
  const link = parseUrlParameters(address);
  if (link) openers.get(link.screen)?.(shell, link, isFromNotification);
};
