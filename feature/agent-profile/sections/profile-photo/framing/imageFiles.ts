/*
 * Turns pictures into JPEG files in the cache and finds an address that can be drawn.
 * resolveRasterImageUri keeps a picture that decodes; an SVG, a missing address or an unreadable
 * picture goes through convertSvgToJpeg, which draws on a surface and saves the snapshot. Graphics
 * are loaded on demand, so each step waits for them first. Skia objects are released by hand, by
 * whoever holds them last.
 */
import { Config } from '@core/env';
import { type Drawing, loadGraphics } from '@platform/drawing';
import { files } from '@platform/files';
import type { SkCanvas, SkImage } from '@shopify/react-native-skia';

const jpegQuality = 92;

export const DEFAULT_AVATAR_SVG_URL = `${Config.ORIGINS['static-content']}/tessel-ui/static/v0.2.68/images/agent-profile-picture-default.svg`;

const FALLBACK_AVATAR_SVG = `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 16 16">
  <rect width="16" height="16" rx="8" fill="#E5E7EB"/>
  <path d="M8 8.2a2.4 2.4 0 1 0 0 -4.8a2.4 2.4 0 0 0 0 4.8M3.6 12.6a4.4 3.8 0 0 1 8.8 0z" fill="#9CA3AF"/>
</svg>`;

/**
 * Begins the name of each file that convertSvgToJpeg writes, and isDefaultAvatar looks for it in
 * an address.
 */
const defaultAvatarPrefix = 'agent-default-';

export const isDefaultAvatar = (uri: string) => uri.includes(defaultAvatarPrefix);
export const isLocalUri = (uri: string) => /^(file:\/\/|\/|blob:)/.test(uri);

/**
 * The query and fragment are cut off first, so that "a.svg?v=2" still counts as an SVG.
 */
const isSvgUri = (uri: string) =>
  /\.svg$/i.test(uri.replace(/[?#].*/s, '')) || uri.includes('agent-profile-picture-default');

const jpegName = (prefix: string) => `${prefix}${Date.now()}.jpg`;

/** Writes a picture as a JPEG into the cache, under a name of its own. The caller keeps the picture. */
export async function saveSkImageAsJpeg(picture: SkImage, prefix: string, quality = jpegQuality) {
  const { ImageFormat } = await loadGraphics();
  const content = picture.encodeToBase64(ImageFormat.JPEG, quality);
  return files.writeBase64(jpegName(prefix), content, 'cache');
}

/** Draws out of sight, on white since a JPEG lets nothing shine through, and saves the picture. */
export async function snapshotToJpegFile(
  draw: (canvas: SkCanvas) => void,
  size: number,
  prefix = 'profile-',
) {
  const { Skia } = await loadGraphics();
  const surface = Skia.Surface.Make(size, size);
  if (!surface) throw new Error('No room to draw');
  try {
    surface.getCanvas().clear(Skia.Color('white'));
    draw(surface.getCanvas());
    const picture = surface.makeImageSnapshot();
    try {
      // The await matters: saving waits for the graphics before it encodes, and without it the
      // picture would be disposed of first.
      return await saveSkImageAsJpeg(picture, prefix);
    } finally {
      picture.dispose();
    }
  } finally {
    surface.dispose();
  }
}

/**
 * Throws where the reader gives nothing; the caller must dispose of the result.
 */
export async function loadSvgFromString(text: string): Promise<Drawing> {
  const svg = await (await loadGraphics()).readSvg(text);
  if (!svg) throw new Error('Failed to parse SVG content');
  return svg;
}

export async function loadRasterImage(uri: string) {
  const { Skia } = await loadGraphics();
  const content = await Skia.Data.fromURI(uri.startsWith('/') ? `file://${uri}` : uri);
  const picture = Skia.Image.MakeImageFromEncoded(content);
  content.dispose();
  if (!picture) throw new Error('Failed to load profile image');
  return picture;
}

async function readSvg(uri: string) {
  const response = await fetch(uri);
  const text = response.ok ? await response.text() : FALLBACK_AVATAR_SVG;
  // Both a refused reply and a text that is no SVG end in the built-in avatar; a fetch that
  // rejects is passed on to the caller.
  return (await (await loadGraphics()).readSvg(text)) ?? loadSvgFromString(FALLBACK_AVATAR_SVG);
}

/** Makes a picture of an SVG, which fills the square. */
async function convertSvgToJpeg(uri: string, size: number) {
  const svg = await readSvg(uri);
  // At least 1, so that an SVG without a size of its own does not cause a division by zero.
  const [width, height] = [Math.max(svg.width(), 1), Math.max(svg.height(), 1)];
  // The larger ratio covers the square and lets the rest run over. For 128 by 256 in a square of
  // 512 it is 4, not 2: the drawing becomes 512 by 1024 and is moved up by 256.
  const scale = Math.max(size / width, size / height);
  try {
    return await snapshotToJpegFile(
      (canvas) => {
        canvas.translate((size - width * scale) / 2, (size - height * scale) / 2);
        canvas.scale(scale, scale);
        canvas.drawSvg(svg, width, height);
      },
      size,
      defaultAvatarPrefix,
    );
  } finally {
    svg.dispose();
  }
}

/** The address of a picture that can be drawn: the given one, or else the default avatar. */
export async function resolveRasterImageUri(given: string | undefined, size: number) {
  const uri = given?.trim();
  if (!uri || isSvgUri(uri)) return convertSvgToJpeg(uri || DEFAULT_AVATAR_SVG_URL, size);
  try {
    // Decoded merely to learn whether it can be, then released; the address itself is the result.
    (await loadRasterImage(uri)).dispose();
    return uri;
  } catch {
    return convertSvgToJpeg(DEFAULT_AVATAR_SVG_URL, size);
  }
}
