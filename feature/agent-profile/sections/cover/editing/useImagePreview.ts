import { useSetAtom } from 'jotai';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { cropCompleteCallbackAtom } from '../../crop';
import { coverOptionEvent, useTrackCoverMedia } from '../useTrackCoverMedia';
import { croppedUrlAtom, uploadedImageUriAtom } from './imagePreviewAtoms';
import { PreviewMode } from './PreviewMode';
import { useImagePicker } from './useImagePicker';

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
        navigation.navigate(Screen.ImagePreview, { mode: PreviewMode.New });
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
