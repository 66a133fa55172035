import { Config } from '@core/env';

type Service = keyof typeof Config.ORIGINS;

/** The web sites that ask who the agent is, and know them by the cookies of the login. */
const signedIn: Service[] = ['orlenta-web', 'agent-web'];

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/** Addresses also come from web pages: the login is for these sites alone. */
export const knowsAgent = (address: string) => {
  const origin = originOf(address);
  return !!origin && signedIn.some((site) => originOf(Config.ORIGINS[site]) === origin);
};
