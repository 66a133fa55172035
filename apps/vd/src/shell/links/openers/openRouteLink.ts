import { ANNOUNCEMENT, OUTAGE, WEB } from '@vd/shell/constants/routes';
import {
  billingReceiptsV2,
  commercialWebHostUrl,
  insightsDashboardUrl,
  leadManagementHelpUrl,
  webDeskoraHostUrl,
  webHostUrl,
} from '@vd/shell/endpoints';
import { decodeText } from '@vd/shell/utilities/text';
import { isPortalAddress } from '../isPortalAddress';
import type { LinkShell } from '../LinkShell';
import { readQuery } from '../readQuery';

const pagesOfOurs = [
  webHostUrl,
  commercialWebHostUrl,
  webDeskoraHostUrl,
  insightsDashboardUrl,
  billingReceiptsV2,
  leadManagementHelpUrl,
];

const originOf = (address = '') => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/**
 * A page in the app can drive it by messages and shows no address. A link from outside may therefore
 * open our own pages only.
 */
const isOwnPage = (address: string) => {
  const origin = originOf(address);
  return (
    /^https?:/.test(origin ?? '') &&
    (isPortalAddress(address) || pagesOfOurs.some((page) => originOf(page()) === origin))
  );
};

const webRoutes = [WEB, ANNOUNCEMENT, OUTAGE].map((route) => route.toUpperCase());

/** Opens a link whose path ends in the name of a route, or in "/Web/" and an encoded address. */
export const openRouteLink = (shell: LinkShell, address: string) => {
  const [path = ''] = address.split('?');
  const segments = path.split('/').map(decodeText);
  const isPage = path.includes('/Web/');
  const route = segments.at(isPage ? -2 : -1) ?? '';
  const uri = (isPage && segments.at(-1)) || path;
  if (webRoutes.includes(route.toUpperCase()) && !isOwnPage(uri)) return;
  shell.openURL(route, { ...readQuery(address), uri });
};
