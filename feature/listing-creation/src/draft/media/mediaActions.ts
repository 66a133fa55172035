/*
 * Connects what the agent does in the gallery to the media use cases, as pairs of an action atom
 * and an atom with the newest result. Callers pass what the screen knows, such as the medium and
 * its section, and the action adds the rest from other atoms: the draft's id, the user, the locale
 * or the market. Mind the name `listingId`: in a value passed to an action it is the numeric id on
 * the service, but several requests use it for the draft's id.
 */
import { marketOf } from '@core/env';
import type { ListingImage, ListingVideo } from '@core/local-database';
import { succeededOr } from '@core/result';
import type { Getter } from 'jotai';
import { listingCreationIdAtom } from '../../base/parameterAtoms';
import type { MediaSection } from '../../data/media/codes';
import type { MediaItem } from '../../data/media/ListingMediaRepository';
import { currentLocaleResultAtom, currentUserResultAtom } from '../resultAtoms';
import { buildProfileAtom } from '../state';
import { actionOf } from './actionOf';
import {
  AutoTagMediaUseCase,
  CheckAndUpdateMediaStatusUseCase,
  DeleteImageUseCase,
  type MediaId,
  RotateImageUseCase,
  SendAppealUseCase,
  SetCoverImageUseCase,
  ToggleProjectMediaUseCase,
  UpdateImageCaptionUseCase,
  UpdateMediaExcludedUseCase,
  UpdateMediaIncludedUseCase,
  UpdateMediaOrderUseCase,
  UpdateVideoThumbnailUseCase,
  UploadMediaUseCase,
} from './mediaUseCases';

/** Writing to no draft would begin a new one. */
function draftIdIn(get: Getter) {
  // Read when the action starts, so a request under way keeps its draft even if another one is
  // opened meanwhile.
  const draftId = get(listingCreationIdAtom);
  // `actionOf` calls its function inside `defer` and catches what it throws, so callers get a
  // failure as the outcome and not a rejected promise.
  if (!draftId) throw new Error('There is no draft.');
  return draftId;
}

/**
 * Undefined until the user has loaded, or if that failed. The actions then still run, without a
 * user id.
 */
const userIn = (get: Getter) => succeededOr(get(currentUserResultAtom), undefined);

interface Sending {
  /** The one on the service. */
  listingId: number;
  mediaSection: MediaSection;
  mediaItem: MediaItem;
  /** Whether it is sent again. */
  hasFailed?: boolean;
  /**
   * Required here, unlike in the other actions: an upload can outlast the step, and this ties it
   * to its draft without asking which listing is open.
   */
  draftId: string;
  /**
   * May be left out; spreading undefined adds nothing, and the request then has neither of the two
   * ids.
   */
  agent?: { userId?: string; overlappedUserId?: number | null };
}

/**
 * The media item is copied, not changed, and `hasFailed` becomes its `wasSent` mark, which tells a
 * repeated sending from a first one. Until the locale is known, 'en' is sent.
 */
export const [uploadMediaActionAtom, uploadMediaResultAtom] = actionOf(
  (invoke, { listingId, mediaSection, mediaItem, hasFailed, draftId, agent }: Sending, get) =>
    invoke(UploadMediaUseCase, {
      ...{ listingId, mediaSection, ...agent },
      mediaItem: { ...mediaItem, wasSent: hasFailed },
      locale: succeededOr(get(currentLocaleResultAtom), 'en'),
      listingCreationId: draftId,
    }),
);

/** Without a `draftId` they are photos of the open listing. */
export const [autoTagMediaActionAtom, autoTagMediaResultAtom] = actionOf(
  (
    invoke,
    {
      draftId,
      ...photos
    }: {
      listingId: number;
      agentId: string;
      uploadedMediaItems: ListingImage[];
      /**
       * Checked with `??`, so the open draft is looked up, and can be found missing, only when
       * this is absent.
       */
      draftId?: string;
    },
    get,
  ) => invoke(AutoTagMediaUseCase, { ...photos, localListingId: draftId ?? draftIdIn(get) }),
);

/**
 * The request's `listingId` is the draft's id. The numeric id on the service is not part of it.
 */
export const [deleteImageActionAtom, deleteImageResultAtom] = actionOf(
  (invoke, medium: { mediaId: MediaId; section: MediaSection }, get) =>
    invoke(DeleteImageUseCase, { ...medium, listingId: draftIdIn(get), userId: userIn(get)?.id }),
);

/** `listingId` is the one on the service, `angle` that of the photo as the service first got it. */
export const [rotateImageActionAtom, rotateImageAtom] = actionOf(
  (invoke, photo: { listingId: number; mediaId: MediaId; angle: number }, get) =>
    invoke(RotateImageUseCase, {
      ...photo,
      listingCreationId: draftIdIn(get),
      userId: userIn(get)?.id,
    }),
);

/** Without a `draftId` it is the cover of the open listing. */
export const [setCoverImageActionAtom, setCoverImageAtom] = actionOf(
  (invoke, { mediaId, draftId }: { mediaId: MediaId; draftId?: string }, get) =>
    invoke(SetCoverImageUseCase, { mediaId, listingId: draftId ?? draftIdIn(get) }),
);

/**
 * Serves photos and videos alike, which is why `section` travels with `mediaData`.
 */
export const [updateImageCaptionActionAtom, updateImageCaptionAtom] = actionOf(
  (
    invoke,
    medium: { mediaId: MediaId; mediaData: ListingImage | ListingVideo; section: MediaSection },
    get,
  ) =>
    invoke(UpdateImageCaptionUseCase, {
      ...medium,
      listingId: draftIdIn(get),
      userId: userIn(get)?.id,
    }),
);

export const [addAppealActionAtom, addAppealAtom] = actionOf(
  (invoke, appeal: { mediaId: MediaId; reason: string }, get) =>
    invoke(SendAppealUseCase, { ...appeal, listingId: draftIdIn(get) }),
);

/** Takes all photos in their new order, each with its new place. */
export const [updateMediaOrderActionAtom, updateMediaOrderResultAtom] = actionOf(
  (
    invoke,
    order: {
      fromMediaId: MediaId;
      toMediaId: MediaId;
      reorderedImages: (ListingImage & { sortOrder: number })[];
    },
    get,
  ) => invoke(UpdateMediaOrderUseCase, { ...order, listingId: draftIdIn(get) }),
);

/**
 * The market comes from the build profile and not from the draft, so callers need not pass it.
 */
export const [updateVideoThumbnailActionAtom, updateVideoThumbnailAtom] = actionOf(
  (
    invoke,
    video: { mediaId: MediaId; thumbnailFile: { uri: string; name: string; type: string } },
    get,
  ) =>
    invoke(UpdateVideoThumbnailUseCase, {
      ...video,
      listingId: draftIdIn(get),
      region: marketOf(get(buildProfileAtom)),
    }),
);

/**
 * Takes several ids in one request. When checks overlap, the promise of each gives its own
 * outcome, whereas the result atom follows only the newest.
 */
export const [checkMediaStatusActionAtom, checkMediaStatusResultAtom] = actionOf(
  (invoke, { mediaIds }: { mediaIds: MediaId[] }, get) =>
    invoke(CheckAndUpdateMediaStatusUseCase, { mediaIds, listingCreationId: draftIdIn(get) }),
);

/** The media of the project, of which the service is told, too. `listingId` is the one there. */
export const [toggleProjectMediaActionAtom, toggleProjectMediaAtom] = actionOf(
  (
    invoke,
    medium: { listingId: number; mediaId: MediaId; isExcluding: boolean; useIncluded?: boolean },
    get,
  ) => invoke(ToggleProjectMediaUseCase, { ...medium, listingCreationId: draftIdIn(get) }),
);

/**
 * Names the listing on the service; the actions below add the draft's id, so that a request
 * identifies both.
 */
type ProjectMedia = { listingId: number; mediaIds: MediaId[] };

/**
 * Included media are the opt-in side: `galleryUIAtom` counts a project floor plan as picked only
 * if its id is among the draft's included ones.
 */
export const [updateMediaIncludedActionAtom, updateMediaIncludedResultAtom] = actionOf(
  (invoke, media: ProjectMedia, get) =>
    invoke(UpdateMediaIncludedUseCase, { ...media, listingCreationId: draftIdIn(get) }),
);

/**
 * Excluded media are the opt-out side: a project photo counts as picked until its id is among
 * them, so an empty list leaves all of them picked.
 */
export const [updateMediaExcludedActionAtom, updateMediaExcludedResultAtom] = actionOf(
  (invoke, media: ProjectMedia, get) =>
    invoke(UpdateMediaExcludedUseCase, { ...media, listingCreationId: draftIdIn(get) }),
);
