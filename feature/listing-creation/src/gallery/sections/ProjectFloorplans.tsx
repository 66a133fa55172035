import { useTranslate } from '@core/i18n';
import {
  DeleteRemoveGarbageWasteTrashCanOutline,
  EditPencilWriteOutline,
  Target2ZoomOutline,
} from '@tessel/icons';
import { useAtomValue, useSetAtom } from 'jotai';
import { MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import type { Medium } from '../media/GalleryItem';
import { MediaGrid, type MediaGridProps } from '../media/MediaGrid';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { galleryUIAtom } from '../state/galleryUIAtom';
import { MediaViewer } from '../viewer/MediaViewer';
import { useViewer } from '../viewer/useViewer';
import { toggleProjectMediaAtom } from './mediaHandlers';

interface Props extends Pick<MediaGridProps, 'onOpenMenu'> {
  /** Opens the library of the project. */
  onUpdate: () => void;
}

/** The floor plans of the project that the agent has taken into the listing. */
export function ProjectFloorplans({ onOpenMenu, onUpdate }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { pickedProjectFloorplans: floorplans } = useAtomValue(galleryUIAtom);
  const toggleProjectMediaSelection = useSetAtom(toggleProjectMediaAtom);
  const viewer = useViewer(floorplans);

  const deletionOf = (floorplan: Medium): MediaMenuAction => ({
    id: 'option-delete-project-floorplan',
    title: t('media_item_cta_delete'),
    icon: DeleteRemoveGarbageWasteTrashCanOutline,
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
