import { Config } from '@core/env';

const hasScheme = /^[a-z][a-z\d+.-]*:\/\//i;

const hostOf = (address: string) => {
  try {
    const { protocol, hostname } = new URL(
      hasScheme.test(address) ? address : `https://${address}`,
    );
    return /^https?:$/.test(protocol) ? hostname : '';
  } catch {
    return '';
  }
};

/** Whether an address leads to one of the portals, with or without "https://" in front. */
export const isPortalAddress = (address: string) => {
  const host = hostOf(address);
  return Config.PORTAL_DOMAINS.split(',').some(
    (domain) => domain !== '' && (host === domain || host.endsWith(`.${domain}`)),
  );
};
