import { Config } from '@core/env';

/** The web sites that ask who the agent is, and know them by the cookies of the login. */
export const signedInSites = [Config.ORIGINS['orlenta-web'], Config.ORIGINS['agent-web']];

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/** Addresses also come from web pages: the login is for these sites alone. */
export const knowsAgent = (address: string) => {
  const origin = originOf(address);
  return !!origin && signedInSites.some((site) => originOf(site) === origin);
};
