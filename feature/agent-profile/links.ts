import { Config } from '@core/env';

/** An absolute address; nothing for any other text. */
export function parseUrl(text: string) {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

/** The host of a link as an agent typed it, for show. What is no address stays as it is. */
export function getDomain(link: string) {
  const text = link.trim().replace(/^:\/\//, '');
  if (text === '') return '';
  return parseUrl(text.includes('://') ? text : `https://${text}`)?.hostname ?? link;
}

/** Nobody types "https://": a link without it is meant with it. */
export const withScheme = (link: string) =>
  link.trim() === '' || /^\w+:\/\//.test(link) ? link : `https://${link}`;

const httpUrl =
  /^(https?:\/\/)((([a-z\d]([a-z\d-]*[a-z\d]))\.)+[a-z]{2,}|((\d{1,3}\.){3}\d{1,3}))(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i;

/** Whether a typed text is a web address. There is nothing wrong with an empty one. */
export function isValidHttpUrl(text: string) {
  const address = text.trim();
  return address === '' || httpUrl.test(address);
}

/** The address of a page in a network. Networks are reached by https alone. */
const patterns: Partial<Record<string, RegExp>> = {
  youtube: /^https:\/\/(?:(?:www|m)\.)?(?:youtube\.com|youtu\.be)\/.+[\w-]\S*$/i,
  facebook: /^https:\/\/(?:www\.)?(?:facebook|fb)\.com\/[\w.\-/]+(?:\?.*)?$/i,
  instagram: /^https:\/\/(?:www\.)?instagram\.com\/[\w.\-/]+(?:\?.*)?$/i,
  linkedin: /^https:\/\/(?:[a-z]{2,3}\.)?linkedin\.com\/(?:in|company)\/[\w.\-/]+(?:\?.*)?$/i,
  tiktok: /^https:\/\/(?:www\.)?tiktok\.com\/@[\w.-]+(?:\?.*)?$/i,
  embedded_video:
    /^https:\/\/(?:(?:www|m)\.)?(?:vimeo\.com[\d/]+|vimeo\.com\/groups[\w\-/]+|(?:youtube\.com(?:\.[a-z]{2})?\/(?:watch\?v=|embed|v)|youtu\.be)[\w.\-/]+)(?:\?.*)?$/i,
};

/** Whether an address belongs to a network. Any other platform takes every web address. */
export const isValidSocialLinkUrl = (url: string, platform: string) =>
  patterns[platform]?.test(url) ?? isValidHttpUrl(url);

/** The operator's own sites, to which links lead without a question. */
export const whitelistedDomains = Config.OWN_DOMAINS.split(',');

/**
 * Whether a host is a domain, lies below it, or is the same domain of a country, as in ".com.sg".
 * Any longer ending could be somebody else's site that only begins like ours.
 */
export function matchesDomainPattern(hostname: string, pattern: string) {
  const host = hostname.trim();
  const start = pattern === '' ? -1 : host.indexOf(pattern);
  if (start < 0 || (start > 0 && host[start - 1] !== '.')) return false;
  return /^(\/.*|\.[a-z]{2})?$/.test(host.slice(start + pattern.length));
}

const hosts = ['youtube.com', 'youtu.be'];
const videoId = /(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/;

/** The address at which a video of YouTube can be embedded. Any other link stays as it is. */
export function convertYoutubeUrlToEmbedLink(link: string) {
  const hostname = parseUrl(link)?.hostname ?? '';
  if (!hosts.some((host) => hostname.includes(host))) return link;
  const id = videoId.exec(link)?.[1];
  return id && `https://www.youtube.com/embed/${id}`;
}

/** Whether a typed text is the address of a page where people can meet. */
export function isValidEventLink(text: string) {
  const url = parseUrl(text);
  if (!url || !/^https?:$/.test(url.protocol)) return false;
  const labels = url.hostname.split('.');
  return labels.length > 1 && labels.every((label) => label.trim() !== '');
}
