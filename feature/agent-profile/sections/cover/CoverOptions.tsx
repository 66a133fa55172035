import {
  EditPencilWriteOutline,
  GuideBookOutline,
  ImagesOutline,
  LibraryOutline,
  LockPrivateOutline,
  VideoCamera2Outline,
} from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import type { MediaAction } from '../../kit/ActionRow';
import { IconLabelButton } from '../../kit/IconLabelButton';
import { TesselBottomModalWrapper } from '../../kit/sheet/TesselBottomModalWrapper';
import { Screen } from '../../Screen';
import { agentProfileAtom, carouselMediaAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useImagePreview } from './editing/useImagePreview';
import { isLinkedVideo } from './media/coverMedia';
import { useCoverMediaData } from './media/useCoverMediaData';
import { useCreateSlideshow } from './slideshow/useCreateSlideshow';
import { useEditSlideshow } from './slideshow/useEditSlideshow';
import { useVideoPreview } from './video/useVideoPreview';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** What can be done with the cover: change what it shows, or show something else. */
function useOptions(onClose: () => void): MediaAction[] {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const media = useAtomValue(carouselMediaAtom);
  const isSlideshowAllowed = useAtomValue(agentProfileAtom)?.shouldShowBackgroundSlideshowEdit;
  const cover = useCoverMediaData(media);
  const { pickImage, handleEditPhoto } = useImagePreview(onClose);
  const video = useVideoPreview(onClose);
  const createSlideshow = useCreateSlideshow(onClose);
  const editSlideshow = useEditSlideshow(onClose);

  const open = (screen: string, params: object) => () => {
    onClose();
    navigation.navigate(screen, params);
  };
  const [first] = media ?? [];
  const isVideo =
    !cover.hasSlideshow && (cover.hasVideo || (first !== undefined && isLinkedVideo(first)));
  const editVideo = cover.isPersonalVideoLink
    ? video.handleEditPersonalVideoLink
    : video.handleEditVideo;
  const guidelines = translate('content_media_guidelines_title');
  const slideshow = translate('create_slideshow');

  return [
    ...(cover.hasImage && !isVideo
      ? [{ icon: EditPencilWriteOutline, label: translate('edit_photo'), onPress: handleEditPhoto }]
      : []),
    { icon: ImagesOutline, label: translate('upload_photo'), onPress: pickImage },
    isVideo
      ? { icon: VideoCamera2Outline, label: translate('edit_video'), onPress: editVideo }
      : { icon: VideoCamera2Outline, label: translate('add_video'), onPress: video.handleAddVideo },
    ...(isSlideshowAllowed
      ? [
          cover.hasSlideshow
            ? { icon: LibraryOutline, label: translate('edit_slideshow'), onPress: editSlideshow }
            : { icon: LibraryOutline, label: slideshow, onPress: createSlideshow },
        ]
      : [
          {
            icon: LockPrivateOutline,
            label: slideshow,
            onPress: open(Screen.PackUpgrade, { feature: translate('slideshow') }),
          },
        ]),
    {
      icon: GuideBookOutline,
      label: translate('cover_guidelines'),
      onPress: open(Screen.ContentMediaGuidelines, { title: guidelines }),
    },
  ];
}

export function CoverOptions({ isVisible, onClose }: Props) {
  const translate = useAgentsTranslation();
  const options = useOptions(onClose);
  return (
    <TesselBottomModalWrapper
      id="cover-options"
      title={translate('cover')}
      isVisible={isVisible}
      onClosePress={onClose}
    >
      <View style={styles.options}>
        {options.map((option) => (
          <IconLabelButton key={option.label} {...option} />
        ))}
      </View>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    paddingBottom: 16,
  },
});
