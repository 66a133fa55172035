import { useQuestion } from '@core/questions';
import { isLinkedVideo } from '@feature/agent-profile/media/coverMedia';
import {
  IMAGE_QUALITY,
  MAX_SLIDESHOW_PHOTOS,
  MIN_SLIDESHOW_PHOTOS,
} from '@feature/agent-profile/media/limits';
import {
  filterAssetsBySize,
  hasUnsupportedImageType,
  mapAssetsToFeatureImages,
} from '@feature/agent-profile/media/pickedPhotos';
import { useCoverMediaData } from '@feature/agent-profile/media/useCoverMediaData';
import { photos } from '@platform/photos';
import {
  EditPencilWriteOutline,
  GuideBookOutline,
  ImagesOutline,
  LibraryOutline,
  LockPrivateOutline,
  VideoCamera2Outline,
} from '@tessel/icons';
import { useAtomValue, useSetAtom } from 'jotai';
import type { MediaAction } from '../../kit/ActionRow';
import { ActionSheet } from '../../kit/sheet/ActionSheet';
import { useToast } from '../../kit/toast/useToast';
import { Screen } from '../../Screen';
import { agentProfileAtom, carouselMediaAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { PreviewMode } from './editing/PreviewMode';
import { useImagePreview } from './editing/useImagePreview';
import { initSlideshowItemsAtom } from './slideshow/slideshowAtoms';
import { coverOptionEvent, useTrackCoverMedia } from './useTrackCoverMedia';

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
  const ask = useQuestion();

  /** Several photos are not to go with a press on "New photo". */
  const inPlaceOfAll = (begin: () => void) => async () => {
    const title = translate('replace_slideshow_question');
    const text = translate('replace_slideshow_text');
    if (!cover.hasSlideshow || (await ask({ title, text, answer: translate('replace') }))) begin();
  };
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
    {
      icon: ImagesOutline,
      label: translate(cover.hasSlideshow ? 'replace_with_photo' : 'upload_photo'),
      onPress: inPlaceOfAll(pickImage),
    },
    isVideo
      ? { icon: VideoCamera2Outline, label: translate('edit_video'), onPress: editVideo }
      : {
          icon: VideoCamera2Outline,
          label: translate(cover.hasSlideshow ? 'replace_with_video' : 'add_video'),
          onPress: inPlaceOfAll(video.handleAddVideo),
        },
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
    <ActionSheet
      id="cover-options"
      title={translate('cover')}
      isVisible={isVisible}
      onClosePress={onClose}
      actions={options}
    />
  );
}

function useVideoPreview(onClose: () => void) {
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

/** Begins a slideshow with photos of the phone. */
function useCreateSlideshow(onClose: () => void) {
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

function useEditSlideshow(onClose: () => void) {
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
