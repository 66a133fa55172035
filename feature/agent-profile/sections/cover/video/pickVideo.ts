import { type PickedMedium, photos } from '@platform/photos';
import { bgMediaConfig, isMimeAllowed, isWithinMaxFileSize } from '../media/limits';
import { sizeOf } from '../media/pickedPhotos';

type VideoError =
  'upload_video_file_type_error' | 'upload_video_file_size_error' | 'failed_to_save';

/** A video of the phone, or the key of the text that says why it cannot be used. */
export async function pickVideo(): Promise<{ video?: PickedMedium; error?: VideoError }> {
  const { acceptedMimePrefixes, maxFileSizeBytes } = bgMediaConfig.video;
  try {
    const [video] = await photos.pick({ kinds: ['videos'] });
    if (!video) return {};
    if (!isMimeAllowed(video.mimeType, acceptedMimePrefixes)) {
      return { error: 'upload_video_file_type_error' };
    }
    const isFitting = isWithinMaxFileSize(await sizeOf(video), maxFileSizeBytes);
    return isFitting ? { video } : { error: 'upload_video_file_size_error' };
  } catch {
    return { error: 'failed_to_save' };
  }
}
