import { Config } from '@core/env';

/** The web sites that ask who the agent is, and know them by the cookies of the login. */
export const signedInSites = [Config.ORIGINS['orlenta-web'], Config.ORIGINS['agent-web']];

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/** Addresses also come from web pages: the login is for these sites alone. */
export const knowsAgent = (address: string) => {
  const origin = originOf(address);
  return !!origin && signedInSites.some((site) => originOf(site) === origin);
};

// A site says by the address where it has led the agent. A link with these words would say it, too.
export const isExpiryPage = (address: string) => address.includes('expiry');
export const isLoginPage = (address: string) => address.includes('login?client_id=');
