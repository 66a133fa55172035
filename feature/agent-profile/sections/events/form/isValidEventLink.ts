import { parseUrl } from '../../../links/parseUrl';

/** Whether a typed text is the address of a page where people can meet. */
export function isValidEventLink(text: string) {
  const url = parseUrl(text);
  if (!url || !/^https?:$/.test(url.protocol)) return false;
  const labels = url.hostname.split('.');
  return labels.length > 1 && labels.every((label) => label.trim() !== '');
}
