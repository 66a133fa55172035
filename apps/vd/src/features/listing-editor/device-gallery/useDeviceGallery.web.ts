import { photos } from '@platform/photos';
import { pickedAsset, selectionOf } from './pickedAsset';
import type { DeviceGalleryRequest } from './useDeviceGallery';

/** A page cannot look into the albums of a phone: the browser asks for files. */
export const useDeviceGallery =
  () =>
  async ({ limit, currentlyUploaded, onPicked }: DeviceGalleryRequest) => {
    const picked = await photos.pick({ limit: limit - currentlyUploaded }).catch(() => []);
    onPicked(selectionOf(picked.map((photo) => pickedAsset(photo, 'image'))));
  };
