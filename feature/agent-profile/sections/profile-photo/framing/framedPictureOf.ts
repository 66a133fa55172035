import type { ProfilePicture } from '@core/services/media';
import { FrameType } from '../FrameType';
import {
  FRAMED_PROFILE_FILENAME,
  FRAMED_PROFILE_MIME,
  type generateFramedImageFile,
} from './generateFramedImageFile';

type Generated = Awaited<ReturnType<typeof generateFramedImageFile>>;

/** What is uploaded as the photo with its frame, beside the photo as it was. */
export function framedPictureOf(
  { framedUri, originalUri }: Generated,
  frameType: FrameType,
): ProfilePicture['file'] {
  const described = { type: FRAMED_PROFILE_MIME, name: FRAMED_PROFILE_FILENAME };
  return frameType === FrameType.Default
    ? { ...described, uri: originalUri }
    : { ...described, uri: framedUri, originalUri };
}
