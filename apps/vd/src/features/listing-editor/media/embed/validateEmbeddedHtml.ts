import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { EmbedVideoService } from './EmbedVideoService';
import {
  getPlatformByShortUrl,
  isTiktokHost,
  isYoutubeHost,
  parseAddress,
  playerOf,
  type ShortLinkPlatform,
} from './videoPlatforms';

export interface EmbedLinkCheck {
  response: { status: boolean; message: string };
  /** What can be embedded. */
  url?: string;
}

type ExpandingService = Pick<typeof EmbedVideoService, 'expandTiktok'>;

const pass = (url: string): EmbedLinkCheck => ({ response: { status: true, message: '' }, url });
const refuse = (message: string, url?: string): EmbedLinkCheck => ({
  response: { status: false, message },
  url,
});

const attributeOf = (input: string, tag: string, name: string) =>
  new RegExp(`<${tag}\\b[^>]*?\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i')
    .exec(input)
    ?.slice(1)
    .find(Boolean);

export const getIframeUrl = (input: string) => attributeOf(input, 'iframe', 'src');
export const getBlockQuoteUrl = (input: string) => attributeOf(input, 'blockquote', 'cite');

const getIsValidUrl = (address: string) =>
  !/\s/.test(address) && /\.[a-z]{2,}$/i.test(parseAddress(address)?.hostname ?? '');

/** The address in an embed code, or the one that was typed. */
export function isNotMalformed(input: string, formatMessage: FormatMessage) {
  const embedded = getIframeUrl(input) ?? getBlockQuoteUrl(input);
  const address = embedded ?? input.trim();
  return getIsValidUrl(address.trim().replace('%20', ' '))
    ? pass(address)
    : refuse(formatMessage({ id: 'edit_listings.embed_video.malformed_link' }));
}

export function isNotPlaylist(address: string, formatMessage: FormatMessage) {
  const url = parseAddress(address);
  return url && (url.pathname.includes('playlist') || url.searchParams.has('list'))
    ? refuse(formatMessage({ id: 'edit_listings.embed_video.playlist_not_supported' }), address)
    : pass(address);
}

const isSupported = (address: string, formatMessage: FormatMessage) => {
  const player = playerOf(address);
  return player
    ? pass(player)
    : refuse(formatMessage({ id: 'edit_listings.embed_video.unsupported_platform' }));
};

/** What a short link stands for. */
async function expandUrlToEmbed(
  address: string,
  platform: ShortLinkPlatform,
  service: ExpandingService,
) {
  if (platform === 'youtube') return playerOf(address);
  const { url = '' } = (await service.expandTiktok(address)) ?? {};
  return isTiktokHost(url) ? url : null;
}

/** Says whether a link or an embed code shows one video of a site that a listing can embed. */
export async function validateEmbeddedHtml(
  input: string,
  formatMessage: FormatMessage,
  service: ExpandingService,
): Promise<EmbedLinkCheck> {
  if (!input) return refuse('Embed Link cannnot be left empty.');
  const { response, url = '' } = isNotMalformed(input, formatMessage);
  if (!response.status) return { response };

  if (isYoutubeHost(url) || isTiktokHost(url)) {
    const check = isNotPlaylist(url, formatMessage);
    if (!check.response.status) return check;
  }
  const platform = getPlatformByShortUrl(url);
  if (!platform) return isSupported(url, formatMessage);

  const expanded = (await expandUrlToEmbed(url, platform, service)) ?? '';
  const check = isNotPlaylist(expanded, formatMessage);
  return check.response.status ? isSupported(expanded, formatMessage) : check;
}
