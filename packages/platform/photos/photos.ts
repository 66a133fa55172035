import { files } from '@platform/files';
import { named } from '@platform/files/named';
import { editImage } from '@platform/image-editing';
import { windowsAtRest } from '@platform/modal';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

export type MediaKind = 'images' | 'videos';

export interface PickedMedium {
  uri: string;
  mimeType?: string;
  fileName?: string;
  /** Bytes. */
  fileSize?: number;
  /** Pixels. */
  width: number;
  height: number;
  /** Seconds; videos only. */
  duration?: number;
}

interface Choice {
  kinds?: MediaKind[];
  /** How many the agent may choose. */
  limit?: number;
  /** Of the compression, 0 to 1. */
  quality?: number;
}

const picked = ({ assets }: ImagePickerResult, limit: number) =>
  (assets ?? []).slice(0, limit).map(
    ({ uri, mimeType, fileName, fileSize, width, height, duration }): PickedMedium => ({
      uri: fileName ? named(uri, fileName) : uri,
      mimeType,
      fileName: fileName ?? undefined,
      fileSize,
      width,
      height,
      duration: duration ? duration / 1000 : undefined,
    }),
  );

/**
 * Android hands out HEIC photos as they are, in a file named as a JPEG, and tells of a photo that it has
 * made smaller how large that was before.
 */
async function asItIs(photo: PickedMedium, quality: number): Promise<PickedMedium> {
  if (/^image\/hei[cf]/.test(photo.mimeType ?? '')) {
    const { uri } = await editImage(photo.uri, { quality });
    const fileName = photo.fileName?.replace(/\.\w+$/, '.jpg');
    return { ...photo, uri, fileName, mimeType: 'image/jpeg', fileSize: await files.size(uri) };
  }
  return quality < 1 ? { ...photo, fileSize: await files.size(photo.uri) } : photo;
}

const { Compatible, Current } = UIImagePickerPreferredAssetRepresentationMode;

const options = ({ kinds = ['images'], limit = 1, quality = 1 }: Choice): ImagePickerOptions => ({
  mediaTypes: kinds,
  quality,
  allowsMultipleSelection: limit > 1,
  selectionLimit: limit,
  orderedSelection: true,
  // iPhones keep photos as HEIC, which no service takes. To convert videos would take minutes.
  shouldDownloadFromNetwork: true, // what lies in iCloud alone
  preferredAssetRepresentationMode: kinds.includes('videos') ? Current : Compatible,
});

/** Photos and videos by the system's own screens. Nothing when the agent turns back. */
export const photos = {
  async pick(choice: Choice = {}) {
    await windowsAtRest();
    // Older phones do not hold the agent to the limit.
    const media = picked(await launchImageLibraryAsync(options(choice)), choice.limit ?? 1);
    // One after the other: each fills much of the memory.
    for (const [index, medium] of media.entries()) {
      media[index] = await asItIs(medium, choice.quality ?? 1).catch(() => medium);
    }
    return media;
  },
};
