import { VideoPlatformEnum } from '../../../data/media/codes';

const youtubeOrigin = 'https://www.youtube.com';
const youtubeHosts = /^((www|m)\.)?(youtube|youtube-nocookie)\.com$|^youtu\.be$/;

const attributeIn = (code: string, name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i').exec(code)?.slice(1).join('') ?? '';

/** The frame in an embed code, without what stands around it. */
export const getEmbedVideoCode = (snippet: string) =>
  /<iframe\b[^>]*>[\s\S]*?<\/iframe>/i.exec(snippet)?.[0];

const escaped = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const page = (content: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1">` +
  `<style>html,body{margin:0;height:100%}</style>${content}`;

const frameStyle = 'border: 0; border-radius: 16px; box-sizing: border-box;';

/** A page that is filled by a video of YouTube. */
export const getIframeHtml = (address: string) =>
  page(
    `<iframe src="${escaped(address)}" width="100%" height="100%" style="${frameStyle}" ` +
      'allow="encrypted-media; picture-in-picture; fullscreen" allowfullscreen></iframe>',
  );

/** What a web view shows of an embed code. Only YouTube's own pages run under its address. */
export function embedSourceOf(snippet: string) {
  const code = getEmbedVideoCode(snippet) ?? snippet;
  const address = addressOf(attributeIn(code, 'src').replaceAll('&amp;', '&'));
  if (address && youtubeHosts.test(address.hostname)) {
    return { html: getIframeHtml(address.href), baseUrl: youtubeOrigin };
  }
  const resized = code
    .replace(/\swidth\s*=\s*("[^"]*"|'[^']*'|\d+)/i, '')
    .replace(/\sheight\s*=\s*("[^"]*"|'[^']*'|\d+)/i, '')
    .replace(/<iframe\b/i, `<iframe width="100%" height="100%" style="${frameStyle}"`);
  return { html: page(resized) };
}

/** An https address; nothing for any other text. */
function addressOf(text: string) {
  const whole = text.trim().replace(/^\/\//, 'https://');
  if (!/^https:\/\//i.test(whole) || !URL.canParse(whole)) return undefined;
  return new URL(whole);
}

/** The players of the platforms, for the links that agents copy there. An unlisted video has a key, too. */
const players: Record<VideoPlatformEnum, [link: RegExp, player: string]> = {
  [VideoPlatformEnum.Youtube]: [
    /^https:\/\/(?:(?:www|m)\.)?(?:youtube\.com\/(?:watch\?(?:.*&)?v=|shorts\/|live\/|embed\/)|youtu\.be\/)([\w-]{11})/,
    `${youtubeOrigin}/embed/`,
  ],
  [VideoPlatformEnum.Vimeo]: [
    /^https:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/)?(\d+)(?:(?:\/|\?(?:.*&)?h=)([\da-f]+))?/,
    'https://player.vimeo.com/video/',
  ],
  [VideoPlatformEnum.Tiktok]: [
    /^https:\/\/(?:www\.)?tiktok\.com\/(?:@[^/]+\/video|embed(?:\/v2)?)\/(\d+)/,
    'https://www.tiktok.com/embed/v2/',
  ],
};

/** The embed code of a link; a code is taken as it is. Nothing for what is neither. */
export function embedCodeOf(typed: string) {
  const text = typed.trim();
  if (text.startsWith('<')) return text;
  const address = addressOf(text)?.href;
  if (!address) return undefined;
  const [found] = Object.values(players).flatMap(([link, player]) => {
    const [, id, key] = link.exec(address) ?? [];
    return id ? player + id + (key ? `?h=${key}` : '') : [];
  });
  return `<iframe src="${escaped(found ?? address)}" allowfullscreen></iframe>`;
}

export const extractTiktokVideoId = (embedHtml: string) =>
  /tiktok\.com\/(?:@[^/"']+\/video|embed(?:\/v2)?|player\/v1)\/(\d+)/.exec(embedHtml)?.[1];
