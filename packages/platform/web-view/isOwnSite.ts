import { buildSettings, type EndpointKey } from '@platform/settings';

/** Where the operator's web sites lie, those of the login included. */
const sites: EndpointKey[] = [
  'AUTH_HOST',
  'WEB_HOST',
  'COMMERCIAL_WEB_HOST',
  'DESKORA_WEB_HOST',
  'ORL_WEB_HOST',
  'BILLING_CORE_URL',
  'INSIGHTS_DASHBOARD',
  'HELP_ARTICLES',
];

/** Matches the origin of a site in any of the operator's environments. */
function patternOf(template: string) {
  const [origin = ''] = /^https?:\/\/[^/]+/.exec(template) ?? [];
  const parts = origin.split('<ENV>').map((part) => part.replaceAll('.', '\\.'));
  return new RegExp(`^${parts.join('([\\w-]+\\.)?')}$`);
}

/**
 * Whether a page is one of the operator's. Only such a page may drive the app: by messages, and by links
 * that belong to another app or screen.
 */
export function isOwnSite(address: string) {
  if (!/^https?:/i.test(address) || !URL.canParse(address)) return false;
  const { hostname, origin, protocol } = new URL(address);
  const { ENDPOINTS, ORIGINS, OWN_DOMAINS, PORTAL_DOMAINS } = buildSettings;
  const domains = `${OWN_DOMAINS},${PORTAL_DOMAINS}`.split(',').filter(Boolean);
  const isSafe = protocol === 'https:' || hostname === 'localhost';
  return (
    (isSafe && domains.some((domain) => `.${hostname}`.endsWith(`.${domain}`))) ||
    [ORIGINS.identity, ...sites.map((site) => ENDPOINTS[site])].some((site) =>
      patternOf(site).test(origin),
    )
  );
}
