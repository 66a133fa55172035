import { type PickedMedium, photos } from '@platform/photos';
import { IMAGE_QUALITY } from '../media/limits';
import { hasUnsupportedImageType, isPhotoAccepted } from '../media/pickedPhotos';

interface Options {
  onImageSelected: (photo: PickedMedium) => void;
  /** Told a key of the feature's texts, or the message of a failure. */
  onError?: (error: string) => void;
  maxSelectionLimit?: number;
  quality?: number;
}

/** Lets the agent choose one photo that the service takes. */
export const useImagePicker = ({
  onImageSelected,
  onError,
  maxSelectionLimit: limit = 1,
  quality = IMAGE_QUALITY,
}: Options) => ({
  async pickImage() {
    try {
      const [photo] = await photos.pick({ limit, quality });
      if (!photo) return;
      if (hasUnsupportedImageType([photo])) onError?.('upload_photo_file_type_error');
      else if (await isPhotoAccepted(photo)) onImageSelected(photo);
      else onError?.('upload_photo_file_size_error');
    } catch (error) {
      onError?.((error instanceof Error && error.message) || 'Failed to pick image');
    }
  },
});
