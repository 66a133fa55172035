import { useToast } from '@feature/agent-profile/kit/toast/useToast';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { photos } from '@platform/photos';
import { MAX_FILE_SIZE_BYTES } from '../limits';
import { hasUnsupportedImageType } from '../pickedPhotos';

/** Lets the agent choose a photo to crop, and tells why one cannot be taken. */
export function usePhotoToCrop() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const refuse = (message: string) =>
    showError({ title: translate('upload_photo_error'), message });
  return async function pickPhoto() {
    const [photo] = await photos.pick().catch(() => []);
    if (!photo) return;
    if (hasUnsupportedImageType([photo])) {
      refuse(translate('upload_photo_file_type_error'));
    } else if (!photo.fileSize || photo.fileSize > MAX_FILE_SIZE_BYTES) {
      refuse(translate('upload_photo_file_size_error'));
    } else {
      return photo;
    }
  };
}
