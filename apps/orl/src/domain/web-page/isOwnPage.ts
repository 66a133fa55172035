import { Config } from '@core/env';

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : '');

/** Addresses also come from web pages: the login is for the operator's own alone. */
export const isOwnPage = (address: string) =>
  Object.values(Config.ORIGINS).some((own) => originOf(own) === originOf(address));
