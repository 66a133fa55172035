import { useAtomValue, useSetAtom } from 'jotai';
import { Screen } from '../../../Screen';
import { carouselMediaAtom } from '../../../state/profileAtoms';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { PreviewMode } from '../editing/PreviewMode';
import { coverOptionEvent, useTrackCoverMedia } from '../useTrackCoverMedia';
import { initSlideshowItemsAtom } from './slideshowAtoms';

export function useEditSlideshow(onClose: () => void) {
  const navigation = useProfileNavigation();
  const track = useTrackCoverMedia();
  const media = useAtomValue(carouselMediaAtom);
  const openWith = useSetAtom(initSlideshowItemsAtom);
  return function handleEditSlideshow() {
    onClose();
    track(coverOptionEvent, 'edit_slideshow');
    openWith(media ?? []);
    navigation.navigate(Screen.SlideshowPreview, { mode: PreviewMode.Existing });
  };
}
