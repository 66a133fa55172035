import { isOwnSite } from '@platform/web-view/isOwnSite';
import { readQuery } from '@vd/base/links/addresses';
import { ANNOUNCEMENT, OUTAGE, WEB } from '@vd/base/navigation/routes';
import { decodeText } from '@vd/base/utilities/text/decodeText';
import type { LinkShell } from '../LinkShell';
import { linkParameters } from './linkParameters';

const webRoutes = [WEB, ANNOUNCEMENT, OUTAGE].map((route) => route.toUpperCase());

/** Opens a link whose path ends in the name of a route, or in "/Web/" and an encoded address. */
export const openRouteLink = (shell: LinkShell, address: string) => {
  const [path = ''] = address.split('?');
  const segments = path.split('/').map(decodeText);
  const isPage = path.includes('/Web/');
  const route = segments.at(isPage ? -2 : -1) ?? '';
  const uri = (isPage && segments.at(-1)) || path;
  if (webRoutes.includes(route.toUpperCase()) && !isOwnSite(uri)) return;
  shell.openURL(route, { ...linkParameters(route, readQuery(address)), uri });
};
