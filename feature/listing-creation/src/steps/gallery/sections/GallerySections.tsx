/*
 * Lays out the gallery in a fixed order: own photos, project photos, floor plans, videos, virtual
 * tours. What the agent has added is left to UploadedMedia, while project media get grids and
 * viewers of their own here, because they are switched in or out of the listing through
 * toggleProjectMediaAtom. All parts read galleryUIAtom, so a change in the store redraws them
 * without props being passed down. Menus do not open here: the grids hand their rows up through
 * onOpenMenu.
 */
import { useTranslate } from '@core/i18n';
import {
  DeleteRemoveGarbageWasteTrashCanOutline,
  EditPencilWriteOutline,
  EyeOutline,
  MinusSmallOutline,
  Target2ZoomOutline,
} from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { AiVideoCtaLocationEnum, MediaSection } from '../../../data/media/codes';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { AiVideoCard } from '../ai-video/AiVideoCard';
import { useAiVideo } from '../ai-video/useAiVideo';
import { GallerySectionHeader } from '../cards/GallerySectionHeader';
import type { Medium } from '../media/GalleryItem';
import { MediaGrid, type MediaGridProps } from '../media/MediaGrid';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { MediaViewer } from '../viewer/MediaViewer';
import { useViewer } from '../viewer/useViewer';
import { getIsMediaPickedFromLibrary, toggleProjectMediaAtom } from './mediaHandlers';
import { UploadedMedia } from './UploadedMedia';

interface Props extends Pick<MediaGridProps, 'onOpenMenu' | 'scrollRef'> {
  onAdd: (section: MediaSection) => void;
  onOpenLibrary: () => void;
}

/** All media of the listing, section by section. */
export function GallerySections({ onOpenMenu, scrollRef, onAdd, onOpenLibrary }: Props) {
  // The count is checked here and not inside ProjectFloorplans, because UploadedMedia hides an
  // empty section only if its children are falsy. An element that draws nothing would still count
  // as a child and leave a bare header on the screen.
  const { pickedProjectFloorplans } = useAtomValue(galleryUIAtom);
  // An offered AI video keeps the video section visible even without any video, since the card is
  // a child of it. While one is under way the card stays, but gets no onGenerate.
  const aiVideo = useAiVideo();
  const { Photo, FloorPlan, Video, VirtualTour } = MediaSection;
  const propsOf = (section: MediaSection) => ({
    section,
    onOpenMenu,
    onAdd: () => onAdd(section),
  });
  return (
    <>
      <UploadedMedia {...propsOf(Photo)} scrollRef={scrollRef} />
      <ProjectPhotos onOpenMenu={onOpenMenu} />
      <UploadedMedia {...propsOf(FloorPlan)}>
        {pickedProjectFloorplans.length > 0 && (
          <ProjectFloorplans onOpenMenu={onOpenMenu} onUpdate={onOpenLibrary} />
        )}
      </UploadedMedia>
      <UploadedMedia {...propsOf(Video)}>
        {aiVideo.isOffered && (
          <AiVideoCard
            onGenerate={
              aiVideo.isUnderWay ? undefined : () => aiVideo.generate(AiVideoCtaLocationEnum.Videos)
            }
          />
        )}
      </UploadedMedia>
      <UploadedMedia {...propsOf(VirtualTour)} />
    </>
  );
}

interface ProjectFloorplansProps extends Pick<MediaGridProps, 'onOpenMenu'> {
  /** Opens the library of the project. */
  onUpdate: () => void;
}

/** The floor plans of the project that the agent has taken into the listing. */
function ProjectFloorplans({ onOpenMenu, onUpdate }: ProjectFloorplansProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { pickedProjectFloorplans: floorplans } = useAtomValue(galleryUIAtom);
  const toggleProjectMediaSelection = useSetAtom(toggleProjectMediaAtom);
  // The viewer works with positions, so it must get the very list that the grid below is built
  // from.
  const viewer = useViewer(floorplans);

  // Shared by the grid menu and the viewer, so that both offer the same deletion.
  const deletionOf = (floorplan: Medium): MediaMenuAction => ({
    id: 'option-delete-project-floorplan',
    title: t('media_item_cta_delete'),
    icon: DeleteRemoveGarbageWasteTrashCanOutline,
    // There is no separate removal: the toggle looks the id up in pickedProjectFloorplans. The
    // floor plans drawn here come from that list, so it finds them there and takes them out.
    onPress: () => toggleProjectMediaSelection(floorplan, MediaSection.FloorPlan),
  });
  return (
    <>
      <MediaGrid
        id="project-floorplans"
        showColumns
        onOpenMenu={onOpenMenu}
        data={floorplans.map((medium, index) => ({
          medium,
          onClick: () => viewer.select(index),
          label: t('media_grid_label_library'),
          menu: [
            {
              id: 'option-update-floorplan',
              title: t('media_item_cta_update_floorplan'),
              icon: EditPencilWriteOutline,
              onPress: onUpdate,
            },
            {
              id: 'option-expand',
              title: t('media_item_cta_expand'),
              icon: Target2ZoomOutline,
              onPress: () => viewer.select(index),
            },
            deletionOf(medium),
          ],
        }))}
      />
      {viewer.isOpen && (
        <MediaViewer
          id="project-floorplans-viewer"
          title={t('section_floorplans')}
          mediaItems={floorplans}
          viewer={viewer}
          actionsOf={(floorplan) => [deletionOf(floorplan)]}
        />
      )}
    </>
  );
}

/** The photos of the project. The listing shows them unless the agent leaves them out. */
function ProjectPhotos({ onOpenMenu }: Pick<MediaGridProps, 'onOpenMenu'>) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  // propertyImages holds what is drawn, pickedProjectImages what the listing includes. A photo
  // that is left out therefore stays in the grid, with a label, and can be included again.
  const { propertyImages, pickedProjectImages, shouldHideProjectPhotosForLcv2Orl } =
    useAtomValue(galleryUIAtom);
  const toggleProjectMediaSelection = useSetAtom(toggleProjectMediaAtom);
  const viewer = useViewer(propertyImages);
  // Has to stay below the hooks: React needs them to run in the same order on every render, also
  // when nothing is shown.
  if (propertyImages.length === 0 || shouldHideProjectPhotosForLcv2Orl) return null;

  const isPicked = ({ id }: Medium) => getIsMediaPickedFromLibrary(id, pickedProjectImages);
  const actionsOf = (photo: Medium): MediaMenuAction[] => [
    {
      id: 'option-toggle-project-photo',
      title: t(isPicked(photo) ? 'media_item_cta_exclude' : 'media_item_cta_include'),
      icon: isPicked(photo) ? MinusSmallOutline : EyeOutline,
      // The toggle reads the picked photos again when it is pressed. Title and icon above show the
      // state of the last render and do not decide the direction.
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
