import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import { listingIdParamAtom } from '../../../base/parameterAtoms';
import type { AiVideoCtaLocationEnum, MediaSection } from '../../../data/media/codes';
import { listingAtom } from '../../../draft/listingAtoms';

type MediaId = number | string;

/** What the agent has done in the gallery of a listing. */
export interface GalleryEvents {
  rotatedMedia: MediaId[];
  appealedMedia: MediaId[];
  deletedImagesCount: number;
  /** Captions that AI wrote and the agent changed, and captions of the agent's own. */
  autoTagModifiedCount: number;
  manualTagCount: number;
  autoTaggedMedia: MediaId[];
  hasAiVideoGenerationIntent: boolean;
  aiVideoCTALocation: AiVideoCtaLocationEnum | null;
  /** Where an upload failed. */
  maxSizeHitSections: MediaSection[];
  needMoreImages: boolean;
}

const noEvents: GalleryEvents = {
  rotatedMedia: [],
  appealedMedia: [],
  deletedImagesCount: 0,
  autoTagModifiedCount: 0,
  manualTagCount: 0,
  autoTaggedMedia: [],
  hasAiVideoGenerationIntent: false,
  aiVideoCTALocation: null,
  maxSizeHitSections: [],
  needMoreImages: false,
};

const recordsAtom = agentAtom<Partial<Record<number, GalleryEvents>>>({});
const listingIdAtom = atom((get) => get(listingIdParamAtom) ?? get(listingAtom)?.listingId ?? 0);

/** Null forgets what was recorded for the listing. */
export const galleryEventsAtom = atom(
  (get) => get(recordsAtom)[get(listingIdAtom)] ?? noEvents,
  (get, set, events: GalleryEvents | null) =>
    set(recordsAtom, { ...get(recordsAtom), [get(listingIdAtom)]: events ?? undefined }),
);

export const updateGalleryEventsAtom = atom(null, (get, set, changes: Partial<GalleryEvents>) =>
  set(galleryEventsAtom, { ...get(galleryEventsAtom), ...changes }),
);

const including = <T>(list: readonly T[], ...entries: T[]) => [...new Set([...list, ...entries])];

export const trackMediaRotationAtom = atom(null, (get, set, id: MediaId) => {
  const { rotatedMedia } = get(galleryEventsAtom);
  set(updateGalleryEventsAtom, { rotatedMedia: including(rotatedMedia, id) });
});

export const trackMediaAppealAtom = atom(null, (get, set, id: MediaId) => {
  const { appealedMedia } = get(galleryEventsAtom);
  set(updateGalleryEventsAtom, { appealedMedia: including(appealedMedia, id) });
});

export const trackMediaDeletionAtom = atom(null, (get, set) => {
  const { deletedImagesCount } = get(galleryEventsAtom);
  set(updateGalleryEventsAtom, { deletedImagesCount: deletedImagesCount + 1 });
});

export const trackCaptionUpdateAtom = atom(null, (get, set, id: MediaId) => {
  const { autoTaggedMedia, autoTagModifiedCount, manualTagCount } = get(galleryEventsAtom);
  set(
    updateGalleryEventsAtom,
    autoTaggedMedia.includes(id)
      ? { autoTagModifiedCount: autoTagModifiedCount + 1 }
      : { manualTagCount: manualTagCount + 1 },
  );
});

export const trackAutoTagsAtom = atom(null, (get, set, ids: MediaId[]) => {
  const { autoTaggedMedia } = get(galleryEventsAtom);
  set(updateGalleryEventsAtom, { autoTaggedMedia: including(autoTaggedMedia, ...ids) });
});

export const trackFailedUploadAtom = atom(null, (get, set, section: MediaSection) => {
  const { maxSizeHitSections } = get(galleryEventsAtom);
  set(updateGalleryEventsAtom, { maxSizeHitSections: including(maxSizeHitSections, section) });
});
