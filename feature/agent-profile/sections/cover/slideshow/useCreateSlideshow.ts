import { photos } from '@platform/photos';
import { useSetAtom } from 'jotai';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { PreviewMode } from '../editing/PreviewMode';
import { IMAGE_QUALITY, MAX_SLIDESHOW_PHOTOS, MIN_SLIDESHOW_PHOTOS } from '../media/limits';
import {
  filterAssetsBySize,
  hasUnsupportedImageType,
  mapAssetsToFeatureImages,
} from '../media/pickedPhotos';
import { coverOptionEvent, useTrackCoverMedia } from '../useTrackCoverMedia';
import { initSlideshowItemsAtom } from './slideshowAtoms';

/** Begins a slideshow with photos of the phone. */
export function useCreateSlideshow(onClose: () => void) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { showError } = useToast();
  const track = useTrackCoverMedia();
  const openWith = useSetAtom(initSlideshowItemsAtom);

  const refuse = (title: string, message: string) => {
    showError({ title, message });
    onClose();
  };
  const refuseFew = () =>
    refuse(
      translate('slideshow_minimum_photos_title'),
      translate('slideshow_minimum_photos_description'),
    );

  return async function handleCreateSlideshow() {
    const picked = await photos
      .pick({ limit: MAX_SLIDESHOW_PHOTOS, quality: IMAGE_QUALITY })
      .catch(() => []);
    if (picked.length === 0) return;
    if (hasUnsupportedImageType(picked)) {
      refuse(translate('upload_photo_error'), translate('upload_photo_file_type_error'));
      return;
    }
    if (picked.length < MIN_SLIDESHOW_PHOTOS) return refuseFew();

    const { validAssets, invalidCount } = await filterAssetsBySize(picked);
    if (validAssets.length === 0) {
      refuse(
        translate('photos_cant_be_uploaded_title'),
        translate('photos_cant_be_uploaded_message'),
      );
    } else if (validAssets.length < MIN_SLIDESHOW_PHOTOS) {
      refuseFew();
    } else if (invalidCount > 0) {
      refuse(
        translate('some_photos_cant_be_uploaded_title'),
        translate('some_photos_cant_be_uploaded_message'),
      );
    } else {
      track(coverOptionEvent, 'create_slideshow');
      onClose();
      openWith(mapAssetsToFeatureImages(validAssets));
      navigation.navigate(Screen.SlideshowPreview, { mode: PreviewMode.New });
    }
  };
}
