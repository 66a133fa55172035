import { atom } from 'jotai';
import { MediaSection } from '../../../data/media/codes';
import { galleryUIAtom, mediaLists } from '../../../draft/media/galleryUIAtom';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import { uploadBatchStateAtom, uploadingItemsAtom } from './uploadBatchStateAtom';

const limits = {
  [MediaSection.Photo]: 'maxUnitPhotos',
  [MediaSection.FloorPlan]: 'maxUnitFloorplans',
  [MediaSection.Video]: 'maxUnitVideos',
  [MediaSection.VirtualTour]: 'maxUnitVirtualTours',
} as const;

/** How many media a section still takes. Those that can be sent again keep their place. */
export const roomAtom = atom((get) => (section: MediaSection) => {
  const uploads = get(uploadBatchStateAtom).filter(({ mediaSection }) => mediaSection === section);
  const media = get(galleryUIAtom)[mediaLists[section]];
  return get(galleryValidationAtom)[limits[section]] - media.length - uploads.length;
});

/**
 * A section takes nothing while it is full, or while its last media are on their way. The library of the
 * project may have floor plans all the same.
 */
export const isSectionDisabledAtom = atom(
  (get) => (section: MediaSection) =>
    section !== MediaSection.FloorPlan &&
    (get(roomAtom)(section) <= 0 || get(uploadingItemsAtom)(section) > 0),
);
