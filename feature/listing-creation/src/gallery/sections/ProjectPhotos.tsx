import { useTranslate } from '@core/i18n';
import { EyeOutline, MinusSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { GallerySectionHeader } from '../cards/GallerySectionHeader';
import type { Medium } from '../media/GalleryItem';
import { MediaGrid, type MediaGridProps } from '../media/MediaGrid';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { MediaViewer } from '../viewer/MediaViewer';
import { useViewer } from '../viewer/useViewer';
import { getIsMediaPickedFromLibrary, toggleProjectMediaAtom } from './mediaHandlers';

/** The photos of the project. The listing shows them unless the agent leaves them out. */
export function ProjectPhotos({ onOpenMenu }: Pick<MediaGridProps, 'onOpenMenu'>) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const { propertyImages, pickedProjectImages, shouldHideProjectPhotosForLcv2Orl } =
    useAtomValue(galleryUIAtom);
  const toggleProjectMediaSelection = useSetAtom(toggleProjectMediaAtom);
  const viewer = useViewer(propertyImages);
  if (propertyImages.length === 0 || shouldHideProjectPhotosForLcv2Orl) return null;

  const isPicked = ({ id }: Medium) => getIsMediaPickedFromLibrary(id, pickedProjectImages);
  const actionsOf = (photo: Medium): MediaMenuAction[] => [
    {
      id: 'option-toggle-project-photo',
      title: t(isPicked(photo) ? 'media_item_cta_exclude' : 'media_item_cta_include'),
      icon: isPicked(photo) ? MinusSmallOutline : EyeOutline,
      onPress: () => toggleProjectMediaSelection(photo, MediaSection.Photo),
    },
  ];
  return (
    <View style={{ gap: spacing('x3') }}>
      <GallerySectionHeader id="project-photos-header" heading={t('section_project_photos')} />
      <MediaGrid
        id="project-photos"
        showColumns
        onOpenMenu={onOpenMenu}
        data={propertyImages.map((medium, index) => ({
          medium,
          menu: actionsOf(medium),
          onClick: () => viewer.select(index),
          label: isPicked(medium) ? undefined : t('media_item_left_out'),
        }))}
      />
      {viewer.isOpen && (
        <MediaViewer
          id="project-photos-viewer"
          title={t('section_project_photos')}
          mediaItems={propertyImages}
          viewer={viewer}
          actionsOf={actionsOf}
        />
      )}
    </View>
  );
}
