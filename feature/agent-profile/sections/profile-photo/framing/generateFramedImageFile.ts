import { downloadImage, isRemoteUrl } from '@feature/agent-profile/media/fileInfo';
import { drawOver } from '@platform/drawing';
import { editImage, imageSize } from '@platform/image-editing';
import { FrameType } from '../FrameType';
import { avatarFile, isSvgUri } from './avatar';
import { callNowMarks, frameOf } from './callNowFrame';

export const FALLBACK_TEAL = '#009194';
export const FRAMED_PROFILE_MIME = 'image/jpeg';
export const FRAMED_PROFILE_FILENAME = 'agent-profile-framed.jpg';

const size = 512;

/** What lies outside the circle that a profile shows. */
const corners =
  '<path fill="#FFFFFF" fill-rule="evenodd" d="M0 0H512V512H0ZM256 0A256 256 0 0 0 256 512A256 256 0 0 0 256 0Z"/>';

const marksOf = (teal: string): Record<FrameType, string> => ({
  [FrameType.Default]: '',
  [FrameType.Teal]: `<circle cx="256" cy="256" r="253" fill="none" stroke="${teal}" stroke-width="6"/>`,
  [FrameType.CallNow]: callNowMarks,
});

/** The middle of a photo, as large as the framed picture. */
async function squareOf(uri: string) {
  const { width, height } = await imageSize(uri);
  const side = Math.min(width, height);
  const [x, y] = [width, height].map((length) => Math.floor((length - side) / 2)) as [
    number,
    number,
  ];
  const crop = { x, y, width: side, height: side };
  return (await editImage(uri, { crop, resize: { width: size, height: size } })).uri;
}

/**
 * A local picture that can be framed. An agent without a photo has the default avatar; one that cannot
 * be read is no reason to put that in its place.
 */
async function localPhoto(uri?: string) {
  if (!uri || isSvgUri(uri)) return avatarFile(uri);
  return isRemoteUrl(uri) ? (await editImage(await downloadImage(uri))).uri : uri;
}

/** Makes a round JPEG of a photo with its frame, beside a local copy of the photo as it was. */
export async function generateFramedImageFile(
  uri: string | undefined,
  frameType: FrameType,
  tealColor = FALLBACK_TEAL,
) {
  const originalUri = await localPhoto(uri);
  const frame = frameOf(corners + marksOf(tealColor)[frameType]);
  return { framedUri: await drawOver(await squareOf(originalUri), frame, size), originalUri };
}
