import { Config } from '@core/env';
import { drawOver } from '@platform/drawing';

export const DEFAULT_AVATAR_SVG_URL = `${Config.ORIGINS['static-content']}/tessel-ui/static/v0.2.68/images/agent-profile-picture-default.svg`;

/** Stands for the default avatar where that cannot be had. */
export const FALLBACK_AVATAR_SVG = `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 16 16"><rect width="16" height="16" rx="8" fill="#E5E7EB"/><path fill="#9CA3AF" d="M8 3.5a2.4 2.4 0 1 0 0 4.8a2.4 2.4 0 0 0 0-4.8M3.6 12.6a4.4 4.4 0 0 1 8.8 0a6 6 0 0 1-8.8 0"/></svg>`;

/** The operator gives this picture to agents who have none of their own. */
export const isDefaultAvatar = (uri = '') => uri.includes('agent-profile-picture-default');

export const isSvgUri = (uri: string) =>
  /\.svg$/i.test(uri.replace(/[?#].*/s, '')) || isDefaultAvatar(uri);

const whiteDot =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGP4//8/AAX+Av4N70a4AAAAAElFTkSuQmCC';

/** A local JPEG of an SVG picture, which fills it; of the default avatar, unless one is given. */
export async function avatarFile(uri = DEFAULT_AVATAR_SVG_URL, size = 512) {
  const reply = await fetch(uri);
  const svg = reply.ok ? await reply.text() : '';
  return drawOver(
    whiteDot,
    fillingSvg(svg, size) ?? fillingSvg(FALLBACK_AVATAR_SVG, size) ?? '',
    size,
  );
}

/** The marks of an SVG, whatever its own size, in the middle of a square. */
function fillingSvg(svg: string, size: number) {
  const [, root, marks] = /<svg\b([^>]*)>(.*)<\/svg>/s.exec(svg) ?? [];
  if (root === undefined) return undefined;
  const [x = 0, y = 0, width = size, height = size] =
    /viewBox="([^"]*)"/
      .exec(root)?.[1]
      ?.split(/[\s,]+/)
      .map(Number) ?? [];
  const scale = size / Math.min(width, height);
  const [left, top] = [
    (size - width * scale) / 2 - x * scale,
    (size - height * scale) / 2 - y * scale,
  ];
  const fill = /fill="[^"]*"/.exec(root)?.[0] ?? '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}"><g ${fill} transform="translate(${left} ${top}) scale(${scale})">${marks}</g></svg>`;
}
