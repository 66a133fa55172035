import { photos } from '@platform/photos';
import { pickedAsset, selectionOf } from './fetching/DeviceMediaAsset';
import type { DeviceGalleryRequest } from './GalleryParams';

/** Android shows the agent's albums by itself. An app that looks into them needs a reason which Google takes. */
export const useDeviceGallery =
  () =>
  async ({ limit, currentlyUploaded, onPicked }: DeviceGalleryRequest) => {
    const picked = await photos.pick({ limit: limit - currentlyUploaded }).catch(() => []);
    onPicked(selectionOf(picked.map((photo) => pickedAsset(photo, 'image'))));
  };
