import { MediaTypes } from '@core/services/media';
import type { CoverMedia } from '@feature/agent-profile/data/storedForms';
import {
  bgMediaConfig,
  isMimeAllowed,
  isWithinMaxFileSize,
  SUPPORTED_IMAGE_TYPES,
} from '@feature/agent-profile/media/limits';
import { files } from '@platform/files';
import type { PickedMedium } from '@platform/photos';

/** Bytes; 0 when the phone does not know. */
export const sizeOf = async ({ uri, fileSize }: Pick<PickedMedium, 'uri' | 'fileSize'>) =>
  fileSize || (await files.size(uri).catch(() => 0)) || 0;

const extensionOf = ({ uri }: PickedMedium) => uri.slice(uri.lastIndexOf('.') + 1).toLowerCase();

export const hasUnsupportedImageType = (photos: PickedMedium[]) =>
  photos.some((photo) => !SUPPORTED_IMAGE_TYPES.includes(extensionOf(photo)));

export async function isPhotoAccepted(photo: PickedMedium) {
  const { acceptedMimePrefixes, maxFileSizeBytes } = bgMediaConfig.photo;
  return (
    isMimeAllowed(photo.mimeType, acceptedMimePrefixes) &&
    isWithinMaxFileSize(await sizeOf(photo), maxFileSizeBytes)
  );
}

export async function filterAssetsBySize(photos: PickedMedium[]) {
  const validAssets: PickedMedium[] = [];
  for (const photo of photos) if (await isPhotoAccepted(photo)) validAssets.push(photo);
  return { validAssets, invalidCount: photos.length - validAssets.length };
}

/** What stands for picked photos until they are uploaded. */
export function mapAssetsToFeatureImages(photos: PickedMedium[]): CoverMedia[] {
  const now = Date.now();
  return photos.map(({ uri, mimeType = '' }, index) => ({
    id: now + index,
    mediaId: now + index,
    agentId: 0,
    isPrimary: index === 0 ? 1 : 0,
    sortOrder: index,
    mediaClass: 'image',
    mediaType: MediaTypes.Image,
    mediaUrl: uri,
    originalFileUrl: uri,
    thumbnail: uri,
    mimeType,
  }));
}
