import { photos } from '@platform/photos';
import { useAtom, useAtomValue } from 'jotai';
import { useToast } from '../../../kit/toast/useToast';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { IMAGE_QUALITY, MAX_SLIDESHOW_PHOTOS } from '../media/limits';
import { hasUnsupportedImageType, mapAssetsToFeatureImages } from '../media/pickedPhotos';
import { featureImageToItem, slideshowItemsAtom, visibleItemsAtom } from './slideshowAtoms';

/** Adds photos to the slideshow editor. */
export function usePickImages() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const [items, setItems] = useAtom(slideshowItemsAtom);
  const room = MAX_SLIDESHOW_PHOTOS - useAtomValue(visibleItemsAtom).length;

  return async function handlePickImages() {
    if (room <= 0) {
      showError({
        title: translate('photos_cant_be_uploaded_title'),
        message: translate('slideshow_minimum_photos_description'),
      });
      return;
    }
    const picked = await photos.pick({ limit: room, quality: IMAGE_QUALITY }).catch(() => []);
    if (hasUnsupportedImageType(picked)) {
      showError({
        title: translate('upload_photo_error'),
        message: translate('upload_photo_file_type_error'),
      });
    } else {
      setItems([...items, ...mapAssetsToFeatureImages(picked).map(featureImageToItem)]);
    }
  };
}
