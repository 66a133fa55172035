/** A rule for links: the whole host, and where they are given also the path, has to match one. */
interface LinkRule {
  hostname: RegExp[];
  pathname?: RegExp[];
}

/** Codes to embed name addresses without their scheme. */
export const parseAddress = (address: string) => {
  const whole = address.trim().replace(/^\/\//, 'https://');
  return /^https?:\/\//i.test(whole) && URL.canParse(whole) ? new URL(whole) : undefined;
};

export function parseAndCheckUrl(address: string, { hostname, pathname }: LinkRule) {
  const url = parseAddress(address);
  if (!url || !hostname.some((host) => host.test(url.hostname))) return false;
  return !pathname || pathname.some((path) => path.test(url.pathname));
}

const youtube = /^((www|m)\.)?youtube(-nocookie)?\.com$/;
const shortYoutube = /^youtu\.be$/;
const tiktok = /^((www|m)\.)?tiktok\.com$/;
const shortTiktok = /^(vm|vt)\.tiktok\.com$/;

export const isYoutubeHost = (address: string) =>
  parseAndCheckUrl(address, { hostname: [youtube, shortYoutube] });

export const isTiktokHost = (address: string) =>
  parseAndCheckUrl(address, { hostname: [tiktok, shortTiktok] });

export type ShortLinkPlatform = 'youtube' | 'tiktok';

/** Whose short link it is; nothing for a link that names its video itself. */
export function getPlatformByShortUrl(address: string): ShortLinkPlatform | null {
  if (parseAndCheckUrl(address, { hostname: [shortYoutube] })) return 'youtube';
  const isShort =
    parseAndCheckUrl(address, { hostname: [shortTiktok] }) ||
    parseAndCheckUrl(address, { hostname: [tiktok], pathname: [/^\/t\//] });
  return isShort ? 'tiktok' : null;
}

const vimeo =
  /\/\/(?:www\.|player\.)?vimeo\.com\/(?:channels\/(?:\w+\/)?|groups\/[^/]+\/videos\/|album\/\d+\/video\/|video\/)?(\d+)(?:\/([\da-f]{6,})\b|\?(?:[^#\s"']*&(?:amp;)?)?h=(\w+))?/;

/** The player for a link to Vimeo, wherever it stands in a text. An unlisted video needs its key. */
export function convertVimeoUrltoEmbed(address: string) {
  const [, id, keyInPath, key = keyInPath] = vimeo.exec(address) ?? [];
  return id ? `https://player.vimeo.com/video/${id}${key ? `?h=${key}` : ''}` : null;
}

const youtubeVideo = /^\/(?:shorts|live|embed|v)\/([\w-]+)/;
const tiktokVideo = /^\/(?:@[^/]+\/video|embed(?:\/v2)?|player\/v1)\/(\d+)/;

/** The player for a link to a video; nothing for any other page. */
export function playerOf(address: string) {
  const url = parseAddress(address);
  if (!url) return null;
  const { pathname, searchParams } = url;
  if (isYoutubeHost(address)) {
    const named = shortYoutube.test(url.hostname) ? /^\/([\w-]+)/ : youtubeVideo;
    const id = named.exec(pathname)?.[1] ?? searchParams.get('v');
    return id && /^[\w-]+$/.test(id) ? `https://www.youtube.com/embed/${id}` : null;
  }
  if (isTiktokHost(address)) {
    const id = tiktokVideo.exec(pathname)?.[1];
    return id ? `https://www.tiktok.com/embed/v2/${id}` : null;
  }
  const isVimeo = parseAndCheckUrl(address, { hostname: [/^((www|player)\.)?vimeo\.com$/] });
  return isVimeo ? convertVimeoUrltoEmbed(url.href) : null;
}
