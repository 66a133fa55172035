import type { ListingVideo } from '@core/local-database';
import { MediaUploadCardStatus } from '../../../data/media/codes';
import { counted, type Translate } from '../../../kit/counted';
import { getHasAiVideo, getHasMinimumImagesForAiVideo } from '../ai-video/aiVideoRules';

const { Idle, Success, Error: Failure } = MediaUploadCardStatus;

export interface UploadCardState {
  /** A text, or lines that each have a status of their own. */
  subHeading: string | { text: string; status: MediaUploadCardStatus }[];
  status: MediaUploadCardStatus;
}

export function getImagesUploadCardState(
  photos: number,
  photosSuspended: number,
  minUnitPhotos: number,
  t: Translate,
): UploadCardState {
  const photosAdded = photos - photosSuspended;
  const added = counted(t, 'upload_images_card_sub_heading_added', { photosAdded });
  const suspended = counted(t, 'upload_images_card_sub_heading_suspended', { photosSuspended });
  if (photosAdded > 0 && photosSuspended > 0) {
    const lines = [
      { text: added, status: Success },
      { text: suspended, status: Failure },
    ];
    return { subHeading: lines, status: Failure };
  }
  if (photosSuspended > 0) return { subHeading: suspended, status: Failure };
  if (photosAdded > 0) return { subHeading: added, status: Success };
  const required = t('upload_images_card_sub_heading_required', { minUnitPhotos });
  return { subHeading: required, status: Idle };
}

export function getFloorplansUploadCardState(
  floorplans: number,
  pickedInLibrary: number,
  floorplansAvailable: number,
  floorplansSuspended: number,
  t: Translate,
): UploadCardState {
  const text = (state: string, value: Record<string, number>) =>
    counted(t, `upload_floorplans_card_sub_heading_${state}`, value);
  const floorplansAdded = floorplans + pickedInLibrary;
  if (floorplansSuspended > 0) {
    return { subHeading: text('suspended', { floorplansSuspended }), status: Failure };
  }
  if (floorplansAdded > 0) {
    return { subHeading: text('added', { floorplansAdded }), status: Success };
  }
  const library =
    floorplansAvailable > 0
      ? text('available_in_library', { floorplansAvailable })
      : t('upload_floorplans_card_sub_heading_unavailable_in_library');
  return { subHeading: library, status: Idle };
}

export function getVideosUploadCardState(
  videos: readonly ListingVideo[],
  photos: readonly { statusCode?: string }[],
  hasAiVideoGenerationIntent: boolean,
  canNudge: boolean,
  t: Translate,
): UploadCardState {
  const text = (state: string) => t(`upload_videos_card_sub_heading_${state}`);
  if (videos.length > 0) {
    const key = 'upload_videos_card_sub_heading_added';
    const added = counted(t, key, { videosAdded: videos.length });
    const isMaking = hasAiVideoGenerationIntent && !getHasAiVideo(videos);
    const subHeading = isMaking ? `${added} ${text('generating_ai_video_hasVideos')}` : added;
    return { subHeading, status: Success };
  }
  if (hasAiVideoGenerationIntent) {
    return { subHeading: text('generating_ai_video_hasNoVideos'), status: Idle };
  }
  if (!canNudge) return { subHeading: text('initial'), status: Idle };
  const hasPhotos = getHasMinimumImagesForAiVideo(photos);
  const nudge = hasPhotos ? 'can_generate_ai_video' : 'has_minimum_characters_for_ai_video';
  return { subHeading: text(nudge), status: Idle };
}

export function getVirtualToursUploadCardState(
  virtualToursAdded: number,
  t: Translate,
): UploadCardState {
  const key = 'upload_virtual_tours_card_sub_heading';
  return virtualToursAdded > 0
    ? { subHeading: counted(t, `${key}_added`, { virtualToursAdded }), status: Success }
    : { subHeading: t(`${key}_initial`), status: Idle };
}
