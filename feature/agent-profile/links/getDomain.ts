import { parseUrl } from './parseUrl';

/** The host of a link as an agent typed it, for show. What is no address stays as it is. */
export function getDomain(link: string) {
  const text = link.trim().replace(/^:\/\//, '');
  if (text === '') return '';
  return parseUrl(text.includes('://') ? text : `https://${text}`)?.hostname ?? link;
}
