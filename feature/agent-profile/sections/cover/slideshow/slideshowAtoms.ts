import { agentAtom } from '@core/usecase';
import { isRemoteUrl } from '@feature/agent-profile/media/fileInfo';
import { atom } from 'jotai';
import type { CoverMedia } from '../../../data/storedForms';

/** One photo of the slideshow editor. */
export interface SlideshowItem {
  /** The id of a stored photo, or one that stands for it until it has been uploaded. */
  id: number;
  /** The photo as it was taken; on the phone for a new one. */
  originalUrl: string;
  /** What is shown of it. */
  shownUrl: string;
  /** It has been cropped here. */
  isCropped: boolean;
  /** A stored photo that goes when the slideshow is saved. */
  shouldDelete: boolean;
}

export const isExistingItem = ({ originalUrl }: SlideshowItem) => isRemoteUrl(originalUrl);

export const featureImageToItem = (
  { mediaId, mediaUrl, originalFileUrl }: CoverMedia,
  index: number,
): SlideshowItem => ({
  id: mediaId ?? Date.now() + index,
  originalUrl: originalFileUrl || mediaUrl,
  shownUrl: mediaUrl,
  isCropped: false,
  shouldDelete: false,
});

export const slideshowItemsAtom = agentAtom<SlideshowItem[]>([]);
/** Counts among the visible photos. */
export const selectedImageIndexAtom = agentAtom(0);

export const visibleItemsAtom = atom((get) =>
  get(slideshowItemsAtom).filter(({ shouldDelete }) => !shouldDelete),
);
export const selectedItemAtom = atom((get) => get(visibleItemsAtom)[get(selectedImageIndexAtom)]);

/** Opens the editor on these photos. */
export const initSlideshowItemsAtom = atom(null, (_, set, media: CoverMedia[]) => {
  set(slideshowItemsAtom, media.map(featureImageToItem));
  set(selectedImageIndexAtom, 0);
});

export const cropItemAtom = atom(null, (get, set, id: number, shownUrl: string) =>
  set(
    slideshowItemsAtom,
    get(slideshowItemsAtom).map((item) =>
      item.id === id ? { ...item, shownUrl, isCropped: true } : item,
    ),
  ),
);

/** Takes the selected photo out of the slideshow. The service loses a stored one only by saving. */
export const removeSelectedItemAtom = atom(null, (get, set) => {
  const selected = get(selectedItemAtom);
  if (!selected) return;
  set(
    slideshowItemsAtom,
    get(slideshowItemsAtom).flatMap((item) => {
      if (item !== selected) return [item];
      return isExistingItem(item) ? [{ ...item, shouldDelete: true }] : [];
    }),
  );
  const last = Math.max(0, get(visibleItemsAtom).length - 1);
  set(selectedImageIndexAtom, Math.min(get(selectedImageIndexAtom), last));
});
