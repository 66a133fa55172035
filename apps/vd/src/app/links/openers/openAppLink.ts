/*
 * Finds the opener for the screen that a short link names and runs it with the shell and the link.
 * The name must equal a key of the map exactly, and an unknown one does nothing. Openers take only
 * what they need from the link: the list takes its query and origin, the editor its listing id.
 */
import { openEmailApp } from '@platform/external-apps';
import type { Query } from '@vd/base/links/addresses';
import {
  EDIT_LISTING,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_SUMMARY,
  LIST,
} from '@vd/base/navigation/routes';
import { runInAction } from 'mobx';
import { DeeplinkScreens } from '../DeeplinkScreens';
import type { LinkShell } from '../LinkShell';
import { openApexaAgent } from './openApexaAgent';

interface AppLink {
  query: Query;
  listingId?: string;
  isFromNotification: boolean;
}

const openers = new Map<string, (shell: LinkShell, link: AppLink) => void>([
  [
    DeeplinkScreens.Listings,
    (shell, { query, isFromNotification }) => {
      const { listings } = shell.store;
      // Both fields change in one action before the list opens, so observers never react to one
      // without the other. They are written for each listings link, so a link without a campaign
      // clears the one left by an earlier link.
      runInAction(() => {
        listings.isPressedOnNotification = isFromNotification;
        listings.currentCampaign = query.campaign?.toString();
      });
      shell.openURL(LIST, { queryParams: query });
    },
  ],
  [
    DeeplinkScreens.EditListing,
    (shell, { listingId }) =>
      shell.openURL(EDIT_LISTING, { route: EDIT_LISTING_SUMMARY, listing: { id: listingId } }),
  ],
  [
    DeeplinkScreens.CreateListing,
    (shell) => shell.openURL(EDIT_LISTING, { route: EDIT_LISTING_LOCATION }),
  ],
  [DeeplinkScreens.ApexaAgent, (shell, { query }) => openApexaAgent(shell, query)],
  [
    DeeplinkScreens.EmailApp,
    () => {
      openEmailApp().catch(() => {}); // a phone without a mail app stays where it is
    },
  ],
]);

/** Opens the short form of a link: "/editlisting/123". */
export const openAppLink = (shell: LinkShell, screen: string, link: AppLink) =>
  openers.get(screen)?.(shell, link);
