import { openNotificationSettings } from '@platform/external-apps';
import { type Query, readQuery, verifyUrl } from '@vd/base/links/addresses';
import { decodeText } from '@vd/base/utilities/text/decodeText';
import { DeeplinkScreens } from './DeeplinkScreens';
import type { LinkShell } from './LinkShell';
import { openApexaAgent } from './openers/openApexaAgent';
import { openAppLink } from './openers/openAppLink';
import { openCTA } from './openers/openCTA';
import { openRouteLink } from './openers/openRouteLink';
import { openWebLink } from './openers/openWebLink';
import { urlPattern } from './urlPattern';

const linkMark = '?link=';

/** The link inside an address: what follows the last "?link=", or all of it. */
const linkOf = (address: string) => {
  try {
    return decodeText(decodeURI(address)).split(linkMark).at(-1);
  } catch {
    return undefined; // nothing can be read from it
  }
};

/** How the shell opens links from outside, and those that the services send. */
export const createLinkHandlers = (shell: LinkShell) => ({
  urlPattern,
  verifyUrl,

  parserUrl({ url }: { url?: string | null }, isFromNotification = false) {
    if (!url) return;
    const link = linkOf(url);
    if (link === undefined) return;
    if (link === '') {
      openRouteLink(shell, url.replace(/(\?|%3F)link(=|%3D)$/i, ''));
      return;
    }
    const { screen, listingId, command } = urlPattern(link) ?? {};
    if (command === DeeplinkScreens.NotificationSettings) {
      openNotificationSettings().catch(() => {});
    } else if (screen) {
      openAppLink(shell, screen, { query: readQuery(link), listingId, isFromNotification });
    } else if (!command) {
      openWebLink(shell, link, isFromNotification);
    }
  },

  deeplinkV2UrlParser: (address: string, isFromNotification = false) =>
    openWebLink(shell, address, isFromNotification),

  parseFeatureAgentCondition: ({ parsedParams }: { parsedParams: Query }) =>
    openApexaAgent(shell, parsedParams),

  openCTA: (address: string, headerTitle?: string, params: object = {}, interceptUrl?: unknown) =>
    openCTA(shell, { address, headerTitle, params, interceptUrl }),
});
