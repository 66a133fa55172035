import { decodeText } from '@vd/base/utilities/text/decodeText';
import { isPortalAddress } from './isPortalAddress';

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
