/*
 * Turns methods of `ListingRepository` into use cases for the gallery. The factory
 * `mediaUseCaseOf` makes an injectable class from a function of the repository and a request, so
 * each use case below only has to map the fields of its request to the method's arguments. The
 * outcome of the promise is emitted as a success; a failure goes through `onException`, which
 * reports it only for changes to project media. Requests tell two ids apart: a string for the
 * draft and a number for the listing on the service.
 */
import { injects } from '@core/injection';
import type { ListingImage, ListingVideo } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { defer, map } from 'rxjs';
import { ListingRepository } from '../../data/listing/ListingRepository';
import type { MediaSection } from '../../data/media/codes';
import type { MediaItem } from '../../data/media/ListingMediaRepository';

/**
 * Taken from the stored image, but used for videos and floor plans as well.
 */
export type MediaId = ListingImage['id'];

/** A use case that changes media through the repository. */
function mediaUseCaseOf<Request, T>(
  change: (listings: ListingRepository, request: Request) => Promise<T>,
  { isReported = false } = {},
) {
  // Each call of the factory creates a class of its own, so the use cases stay distinct for the
  // injector although they share this class name.
  class MediaUseCase extends ObservableUseCase<[request: Request], T> {
    constructor(private readonly listings: ListingRepository) {
      super();
    }

    execute(request: Request) {
      // `defer` holds the change back until someone subscribes, and turns an exception thrown
      // before the promise exists into an error of the stream. Each further subscription would run
      // the change again.
      return defer(() => change(this.listings, request)).pipe(map(success));
    }

    onException(exception: unknown, report: ReportException) {
      // Off unless the use case asks for it, so a failed upload or rotation, for example, is not
      // reported from here.
      if (isReported) report(exception);
    }
  }
  // Names the constructor's dependencies in their order; a new parameter there needs an entry
  // here.
  injects(MediaUseCase, [ListingRepository]);
  return MediaUseCase;
}

/** A medium of a draft. */
interface InDraft {
  /** The id of the draft. */
  listingId: string;
  /**
   * Identifies the medium within the draft; `section` says in which of its lists it belongs.
   */
  mediaId: MediaId;
  section: MediaSection;
  userId?: string;
}

interface UploadRequest {
  listingId: number;
  mediaSection: MediaSection;
  mediaItem: MediaItem;
  locale: string;
  userId?: string;
  overlappedUserId?: number | null;
  /**
   * The draft's id, whereas `listingId` above is the number on the service. An upload needs both.
   */
  listingCreationId: string;
}

/**
 * `addMedia` takes seven arguments by position, among them several strings, so their order must be
 * kept when a field is added.
 */
export const UploadMediaUseCase = mediaUseCaseOf((listings, upload: UploadRequest) =>
  listings
    .addMedia(
      upload.listingId,
      upload.mediaSection,
      upload.mediaItem,
      upload.locale,
      upload.userId,
      upload.overlappedUserId,
      upload.listingCreationId,
    )
    .catch(() => {
      // Replaces whatever the repository rejected with, so callers see one message and cannot tell
      // the causes apart.
      throw new Error('Failed to upload media');
    }),
);

interface AutoTagRequest {
  localListingId: string;
  listingId: number;
  agentId: string;
  uploadedMediaItems: ListingImage[];
}

/**
 * Wraps the repository's answer in an object, so readers of the result find it under
 * `taggedMedia`.
 */
export const AutoTagMediaUseCase = mediaUseCaseOf(
  async (listings, { localListingId, listingId, agentId, uploadedMediaItems }: AutoTagRequest) => ({
    taggedMedia: await listings.autoTagMedia(
      localListingId,
      listingId,
      agentId,
      uploadedMediaItems,
    ),
  }),
);

export const DeleteImageUseCase = mediaUseCaseOf(
  (listings, { listingId, mediaId, section, userId }: InDraft) =>
    listings.removeImage(listingId, mediaId, section, userId),
);

/**
 * The request type is read from the repository's method, so it follows when that signature
 * changes; the object is passed on whole.
 */
export const RotateImageUseCase = mediaUseCaseOf(
  (listings, photo: Parameters<ListingRepository['rotateImage']>[0]) => listings.rotateImage(photo),
);

/**
 * Needs neither section nor user, so the request is cut down to the two ids.
 */
export const SetCoverImageUseCase = mediaUseCaseOf(
  (listings, { listingId, mediaId }: Pick<InDraft, 'listingId' | 'mediaId'>) =>
    listings.setCoverImage(listingId, mediaId),
);

export const UpdateImageCaptionUseCase = mediaUseCaseOf(
  (
    listings,
    {
      listingId,
      mediaId,
      mediaData,
      section,
      userId,
    }: InDraft & {
      mediaData: ListingImage | ListingVideo;
    },
  ) => listings.updateImageCaption(listingId, mediaId, mediaData, section, userId),
);

export const SendAppealUseCase = mediaUseCaseOf(
  (listings, { listingId, mediaId, reason }: Omit<InDraft, 'section'> & { reason: string }) =>
    listings.appealImage(listingId, mediaId, reason),
);

/**
 * `listingId` is the draft's id here. The request has both the ids of the move and the complete
 * list with its new `sortOrder` values.
 */
interface OrderRequest {
  listingId: string;
  fromMediaId: MediaId;
  toMediaId: MediaId;
  reorderedImages: (ListingImage & { sortOrder: number })[];
}

export const UpdateMediaOrderUseCase = mediaUseCaseOf(
  (listings, { listingId, fromMediaId, toMediaId, reorderedImages }: OrderRequest) =>
    listings.reorderImages(listingId, fromMediaId, toMediaId, reorderedImages),
);

export const UpdateVideoThumbnailUseCase = mediaUseCaseOf(
  (listings, video: Parameters<ListingRepository['updateVideoThumbnail']>[0]) =>
    listings.updateVideoThumbnail(video),
);

interface StatusRequest {
  listingCreationId: string;
  mediaIds: MediaId[];
}

export const CheckAndUpdateMediaStatusUseCase = mediaUseCaseOf(
  (listings, { listingCreationId, mediaIds }: StatusRequest) =>
    listings.checkMediaStatus(listingCreationId, mediaIds),
);

interface ProjectMedium {
  listingCreationId: string;
  listingId: number;
  mediaId: MediaId;
  isExcluding: boolean;
  /** Floor plans show only when they are taken in, photos unless they are left out. */
  useIncluded?: boolean;
}

/**
 * `isExcluding` and `useIncluded` stand side by side as flags, so their order matters. An absent
 * `useIncluded` is passed on as undefined.
 */
export const ToggleProjectMediaUseCase = mediaUseCaseOf(
  (listings, { listingCreationId, listingId, mediaId, isExcluding, useIncluded }: ProjectMedium) =>
    listings.toggleProjectMedia(listingCreationId, listingId, mediaId, isExcluding, useIncluded),
  { isReported: true },
);

interface ProjectMedia {
  listingCreationId: string;
  listingId: number;
  mediaIds: MediaId[];
}

/**
 * Takes a list of ids where the toggle above takes a single one, and reports failures in the same
 * way.
 */
export const UpdateMediaIncludedUseCase = mediaUseCaseOf(
  (listings, { listingCreationId, listingId, mediaIds }: ProjectMedia) =>
    listings.updateMediaIncluded(listingCreationId, listingId, mediaIds),
  { isReported: true },
);

export const UpdateMediaExcludedUseCase = mediaUseCaseOf(
  (listings, { listingCreationId, listingId, mediaIds }: ProjectMedia) =>
    listings.updateMediaExcluded(listingCreationId, listingId, mediaIds),
  { isReported: true },
);
