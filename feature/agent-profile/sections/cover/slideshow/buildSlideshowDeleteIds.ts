import { normalizeMediaIds } from '../media/coverMedia';

interface Slideshow {
  allExistingIds: number[];
  deletedExistingIds: number[];
  hasExistingVisibleItems: boolean;
  hasNewItems: boolean;
}

/** What goes when a slideshow is saved. One of new photos alone replaces the whole cover. */
export const buildSlideshowDeleteIds = ({
  allExistingIds,
  deletedExistingIds,
  hasExistingVisibleItems,
  hasNewItems,
}: Slideshow) =>
  normalizeMediaIds(hasNewItems && !hasExistingVisibleItems ? allExistingIds : deletedExistingIds);
