import { Screen } from '../../../Screen';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { PreviewMode } from '../editing/PreviewMode';
import { coverOptionEvent, useTrackCoverMedia } from '../useTrackCoverMedia';

export function useVideoPreview(onClose: () => void) {
  const navigation = useProfileNavigation();
  const track = useTrackCoverMedia();
  const handleEditPersonalVideoLink = () => {
    onClose();
    navigation.navigate(Screen.VideoPreview, { mode: PreviewMode.Existing });
  };
  return {
    handleEditPersonalVideoLink,
    handleEditVideo() {
      track(coverOptionEvent, 'edit_background_video');
      handleEditPersonalVideoLink();
    },
    handleAddVideo() {
      onClose();
      track(coverOptionEvent, 'add_background_video');
      navigation.navigate(Screen.AddBackgroundVideo);
    },
  };
}
