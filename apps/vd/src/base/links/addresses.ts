import { Config } from '@core/env';
import { decodeText } from '@vd/base/utilities/text/decodeText';

/** Scheme, host and port of an address; nothing when it is none. */
export const originOf = (address = '') => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

export interface LinkParameters {
  /** The last segment of the path. */
  screen?: string;
  [name: string]: string | undefined;
}

/** Reads a link of the portals: the screen that it names, and its parameters by name. */
export const parseUrlParameters = (link?: string | null): LinkParameters | undefined => {
  if (!link) return undefined;
  if (!isPortalAddress(link)) return {};
  const [address = '', ...queries] = link.split('?');
  const screen = /[^/]\/([^/]+)$/.exec(address)?.[1];
  const pairs = queries
    .flatMap((query) => query.split('&'))
    .map((item) => item.split('='))
    .flatMap(([name, value]) => (name && value ? [[name, decodeText(value)]] : []));
  return { ...(screen && { screen }), ...Object.fromEntries(pairs) };
};

export type Query = Record<string, string | string[]>;

/** Reads what follows the "?": a name that ends in "[]" collects a list, any other keeps its last value. */
export const readQuery = (address: string) => {
  const query: Query = {};
  for (const [name, value] of searchParamsOf(address)) {
    if (name.endsWith('[]')) {
      const list = name.slice(0, -2);
      query[list] = [query[list] ?? [], value].flat();
    } else {
      query[name] = value;
    }
  }
  return query;
};

/** The query of an address, whatever its scheme. */
export const searchParamsOf = (address: string) =>
  new URLSearchParams(/\?([^#]*)/.exec(address)?.[1] ?? '');

const address = /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w\-.~:/?#[\]@!$&'()*+,;=]+$/;

/** Whether a text looks like a web address, or like the template of one. */
export const verifyUrl = (text: string) =>
  text.includes('.<ENV>') || address.test(text.replace('<ENV>', ''));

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
