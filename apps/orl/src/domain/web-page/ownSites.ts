import { Config } from '@core/env';

type Service = keyof typeof Config.ORIGINS;

/** The web sites that ask who the agent is, and know them by the cookies of the login. */
const signedIn: Service[] = ['orlenta-web', 'agent-web'];

/** The other pages of the operator to which they lead. */
const others: Service[] = ['identity', 'login', 'help-web', 'billing-web', 'portal-web'];

const read = (address: string) => (URL.canParse(address) ? new URL(address) : undefined);
const isAt = (services: Service[], address: string) =>
  services.some((service) => read(Config.ORIGINS[service])?.origin === read(address)?.origin);

/** Addresses also come from web pages: the login is for these sites alone. */
export const knowsAgent = (address: string) => !!read(address) && isAt(signedIn, address);

/** Only the operator's own sites are shown in the app; `OWN_DOMAINS` names those that are no service. */
export function isOwnSite(address: string) {
  const { hostname = '', protocol } = read(address) ?? {};
  const isOwn = Config.OWN_DOMAINS.split(',').some(
    (domain) => domain && (hostname === domain || hostname.endsWith(`.${domain}`)),
  );
  return (isOwn && protocol === 'https:') || knowsAgent(address) || isAt(others, address);
}
