import { cropCompleteCallbackAtom } from '@feature/agent-profile/media/crop/cropCompleteCallbackAtom';
import { IMAGE_QUALITY } from '@feature/agent-profile/media/limits';
import {
  hasUnsupportedImageType,
  isPhotoAccepted,
} from '@feature/agent-profile/media/pickedPhotos';
import { type PickedMedium, photos } from '@platform/photos';
import { useSetAtom } from 'jotai';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { coverOptionEvent, useTrackCoverMedia } from '../useTrackCoverMedia';
import { croppedUrlAtom, uploadedImageUriAtom } from './imagePreviewAtoms';
import { PreviewMode } from './PreviewMode';

/** The ways to the cover photo: a new one, over the crop screen, and the stored one. */
export function useImagePreview(onClose: () => void) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const track = useTrackCoverMedia();
  const { showError } = useToast();
  const setCropComplete = useSetAtom(cropCompleteCallbackAtom);
  const setPicked = useSetAtom(uploadedImageUriAtom);
  const setCropped = useSetAtom(croppedUrlAtom);

  const { pickImage } = useImagePicker({
    onImageSelected({ uri }) {
      onClose();
      track(coverOptionEvent, 'add_background_photo');
      setCropComplete((cropped) => {
        setPicked(uri);
        setCropped(cropped.uri);
        // Over a second one, the first would go on guarding the photo that this one saves.
        navigation.navigate(Screen.ImagePreview, { mode: PreviewMode.New }, { pop: true });
      });
      navigation.navigate(Screen.CropImage, { imageUri: uri });
    },
    onError(error) {
      onClose();
      showError(
        error === 'upload_photo_file_type_error'
          ? {
              title: translate('upload_photo_error'),
              message: translate('upload_photo_file_type_error'),
            }
          : { title: translate('upload_photo_file_size_error') },
      );
    },
  });

  const handleEditPhoto = () => {
    onClose();
    track(coverOptionEvent, 'edit_background_photo');
    navigation.navigate(Screen.ImagePreview, { mode: PreviewMode.Existing });
  };
  return { pickImage, handleEditPhoto };
}

interface Options {
  onImageSelected: (photo: PickedMedium) => void;
  /** Told a key of the feature's texts, or the message of a failure. */
  onError?: (error: string) => void;
  maxSelectionLimit?: number;
  quality?: number;
}

/** Lets the agent choose one photo that the service takes. */
const useImagePicker = ({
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
