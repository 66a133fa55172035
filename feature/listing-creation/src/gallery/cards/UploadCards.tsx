import { useTranslate } from '@core/i18n';
import {
  GlobeOutline,
  ImagesOutline,
  LargeFloorPlatesOutline,
  VideoCamera2Outline,
} from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { isSectionDisabledAtom } from '../uploads/roomAtom';
import { GalleryTilesView } from './GalleryTilesView';
import { useMediaUploadState } from './useMediaUploadState';

const tiles = [
  { id: 'photos', section: MediaSection.Photo, icon: ImagesOutline },
  { id: 'floorplans', section: MediaSection.FloorPlan, icon: LargeFloorPlatesOutline },
  { id: 'videos', section: MediaSection.Video, icon: VideoCamera2Outline },
  { id: 'virtual_tours', section: MediaSection.VirtualTour, icon: GlobeOutline },
];

/** A card for each section. The library of the project may have floor plans when there is no room. */
export function UploadCards({ onAdd }: { onAdd: (section: MediaSection) => void }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const mediaUploadCardsState = useMediaUploadState();
  const isSectionDisabled = useAtomValue(isSectionDisabledAtom);
  return (
    <GalleryTilesView
      tiles={tiles.map(({ id, section, icon }) => ({
        id,
        icon,
        heading: t(`section_${id}`),
        ...mediaUploadCardsState[section],
        isDisabled: section !== MediaSection.FloorPlan && isSectionDisabled(section),
        onClick: () => onAdd(section),
      }))}
    />
  );
}
