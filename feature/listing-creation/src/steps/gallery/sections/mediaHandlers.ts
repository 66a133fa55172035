import type { ListingImage } from '@core/local-database';
import type { Result } from '@core/result';
import { photos } from '@platform/photos';
import { atom, type Setter } from 'jotai';
import { flowAtom, watchOpening } from '../../../base/flowAtom';
import { MediaSection } from '../../../data/media/codes';
import { IMAGE_MAX_FILE_SIZE } from '../../../data/media/limits';
import { galleryUIAtom, getValidImages, isSuspended } from '../../../draft/media/galleryUIAtom';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import {
  addAppealActionAtom,
  deleteImageActionAtom,
  rotateImageActionAtom,
  setCoverImageActionAtom,
  toggleProjectMediaActionAtom,
  updateImageCaptionActionAtom,
  updateMediaIncludedActionAtom,
  updateMediaOrderActionAtom,
  updateVideoThumbnailActionAtom,
} from '../../../draft/media/mediaActions';
import type { MediaId } from '../../../draft/media/mediaUseCases';
import { showDoneAtom, showFailureAtom } from '../alert/toasts';
import type { Medium } from '../media/GalleryItem';
import {
  trackCaptionUpdateAtom,
  trackMediaAppealAtom,
  trackMediaDeletionAtom,
  trackMediaRotationAtom,
} from '../state/galleryEvents';

/** Says at once that something is done, and takes it back when the service refuses. */
async function announce(
  set: Setter,
  done: string | undefined,
  failed: string,
  request: Promise<Result>,
) {
  if (done) set(showDoneAtom, done);
  const { status } = await request;
  if (status === 'failure') set(showFailureAtom, failed);
  return status === 'success';
}

export const sendAppealAtom = atom(null, (_get, set, { id }: Medium, reason: string) => {
  set(trackMediaAppealAtom, id);
  return announce(
    set,
    'edit_media_gallery_toast_appeal_sent',
    'errors_could_not_send_appeal',
    set(addAppealActionAtom, { mediaId: id, reason }),
  );
});

export const updateCaptionAtom = atom(
  null,
  (_get, set, medium: Medium, caption: string, section: MediaSection) => {
    set(trackCaptionUpdateAtom, medium.id);
    return announce(
      set,
      'edit_media_gallery_toast_caption_updated',
      'errors_could_not_update_caption',
      set(updateImageCaptionActionAtom, {
        mediaId: medium.id,
        mediaData: { ...medium, caption },
        section,
      }),
    );
  },
);

/** Of a photo or a video. */
export const setCoverAtom = atom(null, (_get, set, { id }: Medium) =>
  announce(
    set,
    'edit_media_gallery_toast_cover_updated',
    'errors_could_not_update_cover',
    set(setCoverImageActionAtom, { mediaId: id }),
  ),
);

/** The angles to which photos are being turned. */
const turningAtom = flowAtom<Record<MediaId, number | undefined>>({});

/** Who presses twice wants the photo upside down, also before the first turn shows. */
export const rotateAtom = atom(null, async (get, set, { id, rotationAngle }: Medium) => {
  const { listingId } = get(galleryUIAtom);
  if (!listingId) return;
  const angle = (get(turningAtom)[id] ?? rotationAngle ?? 0) + 90;
  set(turningAtom, { ...get(turningAtom), [id]: angle });
  set(trackMediaRotationAtom, id);
  await announce(
    set,
    'edit_media_gallery_toast_photo_rotated',
    'errors_could_not_rotate_image',
    set(rotateImageActionAtom, { listingId, mediaId: id, angle }),
  );
  if (get(turningAtom)[id] === angle) set(turningAtom, { ...get(turningAtom), [id]: undefined });
});

const deleted = {
  [MediaSection.Photo]: 'edit_media_gallery_toast_photo_deleted',
  [MediaSection.FloorPlan]: 'edit_media_gallery_toast_floorplan_deleted',
  [MediaSection.Video]: 'edit_media_gallery_toast_video_deleted',
  [MediaSection.VirtualTour]: 'edit_media_gallery_toast_virtual_tour_deleted',
};

/** What is being deleted no longer counts, and is not deleted twice. */
export const deletingAtom = flowAtom<readonly MediaId[]>([]);

/** Buyers of an active listing always see enough photos. When the cover goes, the next one is it. */
export const deleteMediumAtom = atom(
  null,
  async (get, set, medium: Medium, section: MediaSection) => {
    const isStillOpen = watchOpening(get);
    const gallery = get(galleryUIAtom);
    const { isActiveListing, cover, id: draftId } = gallery;
    const { minUnitPhotos } = get(galleryValidationAtom);
    const deleting = get(deletingAtom);
    const remains = ({ id }: Medium) => !deleting.includes(id);
    if (!remains(medium)) return;
    const isNeeded =
      section === MediaSection.Photo &&
      isActiveListing &&
      gallery.validImages.filter(remains).length <= minUnitPhotos &&
      !isSuspended(medium);
    if (isNeeded) {
      const key = 'edit_media_gallery_toast_disabled_photos_delete_message';
      set(showFailureAtom, key, { heading: undefined, autoHide: false, values: { minUnitPhotos } });
      return;
    }

    set(deletingAtom, [...deleting, medium.id]);
    set(trackMediaDeletionAtom);
    const isDeleted = await announce(
      set,
      deleted[section],
      'errors_could_not_delete_media',
      set(deleteImageActionAtom, { mediaId: medium.id, section }),
    );
    if (!isDeleted) {
      const others = get(deletingAtom).filter((id) => id !== medium.id);
      set(deletingAtom, others);
      return;
    }
    if (cover?.id !== medium.id) return;
    // The agent may have gone on to another listing, which keeps its cover.
    const { orderedImages } = isStillOpen() ? get(galleryUIAtom) : gallery;
    const gone = [...get(deletingAtom), medium.id];
    const others = orderedImages.filter(({ id }) => !gone.includes(id));
    const [next] = [...getValidImages(others), ...others];
    if (next) await set(setCoverImageActionAtom, { mediaId: next.id, draftId });
  },
);

/** The cover that a new order brings, until the service has stored both. */
const comingCoverAtom = flowAtom<MediaId | undefined>(undefined);

/** A photo that changes places with the cover becomes it, if buyers can see it. */
export const updateMediaOrderAtom = atom(
  null,
  async (get, set, from: number, to: number, reordered: ListingImage[]) => {
    // The order before may not be stored yet. What stood there has moved by one place.
    const [moved, target] = [reordered[to], reordered[to + Math.sign(from - to)]];
    if (!moved || !target) return;
    const coverId = get(comingCoverAtom) ?? get(galleryUIAtom).cover?.id;
    const other = { [moved.id]: target, [target.id]: moved }[coverId ?? ''];
    const [covering] = other ? getValidImages([other, ...reordered]) : [];
    if (covering) set(comingCoverAtom, covering.id);
    await Promise.all([
      set(updateMediaOrderActionAtom, {
        fromMediaId: moved.id,
        toMediaId: target.id,
        reorderedImages: reordered.map((photo, index) => ({ ...photo, sortOrder: index + 1 })),
      }),
      covering && set(setCoverImageActionAtom, { mediaId: covering.id }),
    ]);
    if (get(comingCoverAtom) === covering?.id) set(comingCoverAtom, undefined);
  },
);

export const getIsMediaPickedFromLibrary = (mediaId: MediaId, picked: readonly { id: MediaId }[]) =>
  picked.some(({ id }) => id === mediaId);

const projectMedia = {
  [MediaSection.Photo]: { picked: 'pickedProjectImages', useIncluded: false, kind: 'photo' },
  [MediaSection.FloorPlan]: {
    picked: 'pickedProjectFloorplans',
    useIncluded: true,
    kind: 'floorplan',
  },
} as const;

/** Takes a photo or floor plan of the project into the listing, or out of it. */
export const toggleProjectMediaAtom = atom(
  null,
  async (get, set, { id }: Medium, section: keyof typeof projectMedia) => {
    const { listingId, ...gallery } = get(galleryUIAtom);
    if (!listingId) return;
    const { picked, useIncluded, kind } = projectMedia[section];
    const isExcluding = getIsMediaPickedFromLibrary(id, gallery[picked]);
    await announce(
      set,
      `edit_media_gallery_toast_${kind}_${isExcluding ? 'removed' : 'selected'}`,
      'errors_could_not_update_project_media',
      set(toggleProjectMediaActionAtom, { listingId, mediaId: id, isExcluding, useIncluded }),
    );
  },
);

/** Shows these floor plans of the project, and no others. */
export const updateProjectFloorplansAtom = atom(null, async (get, set, mediaIds: MediaId[]) => {
  const { listingId, pickedProjectFloorplans: picked } = get(galleryUIAtom);
  const isSame =
    picked.length === mediaIds.length && picked.every(({ id }) => mediaIds.includes(id));
  if (!listingId || isSame) return;
  await announce(
    set,
    'edit_media_gallery_toast_floorplan_updated',
    'errors_could_not_update_project_media',
    set(updateMediaIncludedActionAtom, { listingId, mediaIds }),
  );
});

/** Lets the agent choose another picture for a video or a virtual tour. */
export const pickVideoThumbnailAtom = atom(null, async (_get, set, { id }: Medium) => {
  const failed = 'errors_could_not_update_thumbnail';
  const [picture] = await photos.pick().catch(() => {
    set(showFailureAtom, failed);
    return [];
  });
  if (!picture) return;
  const { uri, mimeType, fileSize = 0 } = picture;
  if (fileSize > IMAGE_MAX_FILE_SIZE) {
    set(showFailureAtom, 'errors_file_size_exceeded');
    return;
  }
  const name = uri.split('/').at(-1) || `thumbnail_${Date.now()}.jpg`;
  const thumbnailFile = { uri, name, type: mimeType ?? 'image/jpeg' };
  await announce(
    set,
    undefined,
    failed,
    set(updateVideoThumbnailActionAtom, { mediaId: id, thumbnailFile }),
  );
});
