import { Config } from '@core/env';
import type { ListingCreationEntity, ListingVideo, UserEntity } from '@core/local-database';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import {
  ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO,
  MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO,
  MIN_IMAGES_FOR_AI_VIDEO_GENERATION,
} from '../../../data/media/limits';
import { getValidImages } from '../../../draft/media/galleryUIAtom';

export const getHasMinimumImagesForAiVideo = (photos: readonly { statusCode?: string }[]) =>
  getValidImages(photos).length >= MIN_IMAGES_FOR_AI_VIDEO_GENERATION;

export const getHasMinimumDescriptionForAiVideo = (text: string) =>
  text.trim().length >= MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO;

/** The service keeps the videos that it makes. */
export const getHasAiVideo = (videos: readonly ListingVideo[]) =>
  videos.some(({ file }) => file?.startsWith(Config.ORIGINS['ai-video']));

/** Whether the agent is told that AI can make a video of this listing. */
export function getCanNudgeForAiVideo(
  user?: Partial<UserEntity>,
  listing?: Partial<ListingCreationEntity>,
) {
  if (!user || !listing) return false;
  return (
    user.accountType !== 'CORPORATE' &&
    listing.statusCode !== ListingStatus.Active &&
    ELIGIBLE_PROPERTY_SUB_TYPES_FOR_AI_VIDEO.includes(listing.propertySubType ?? '') &&
    getHasMinimumDescriptionForAiVideo(listing.primaryDescriptionText ?? '')
  );
}
