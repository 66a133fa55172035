import {
  FLOORPLANS_UPLOAD_LIMIT,
  PHOTO_UPLOAD_LIMIT,
  VIDEO_UPLOAD_LIMIT,
  VIRTUALTOUR_UPLOAD_LIMIT,
} from '@vd/base/constants/limits';
import { MediaClass, MediaStatusCodes, MediaType } from '@vd/base/constants/mediaCodes';
import type { ListingMediaItem } from '../../document/ListingDocument';
import type { DisplayedMedium } from './DisplayedMedium';

/** What a section of the media step holds. */
export type SectionClass = Exclude<MediaClass, 'PPHO' | 'APHO'>;

export const uploadLimits: Record<SectionClass, number> = {
  [MediaClass.UploadedPhoto]: PHOTO_UPLOAD_LIMIT,
  [MediaClass.UploadedFloorPlan]: FLOORPLANS_UPLOAD_LIMIT,
  [MediaClass.UploadedMovie]: VIDEO_UPLOAD_LIMIT,
  [MediaClass.UploadedTour]: VIRTUALTOUR_UPLOAD_LIMIT,
};

export const mediaTypes: Record<SectionClass, MediaType> = {
  [MediaClass.UploadedPhoto]: MediaType.Image,
  [MediaClass.UploadedFloorPlan]: MediaType.Image,
  [MediaClass.UploadedMovie]: MediaType.Movie,
  [MediaClass.UploadedTour]: MediaType.Vtour,
};

const codes = new RegExp(Object.values(MediaClass).join('|'));

/** The address of a medium names its class. */
const classIn = (address: unknown, otherwise: MediaClass) =>
  Object.values(MediaClass).find((code) => code === codes.exec(String(address ?? ''))?.[0]) ??
  otherwise;

export const extractMediaTypeFromPhoto = (photo?: DisplayedMedium) =>
  classIn(photo && 'V150' in photo && photo.V150, MediaClass.UploadedPhoto);

export const extractMediaTypeFromVideo = (video?: DisplayedMedium) =>
  classIn(video && 'thumb' in video && video.thumb, MediaClass.UploadedMovie);

/** How many count towards the limit: also what is still on its way, but nothing of the project. */
export const getCurrentlyUploaded = ({
  displayedData,
  mediaProperty,
}: {
  displayedData: readonly DisplayedMedium[];
  mediaProperty?: readonly ListingMediaItem[];
}) =>
  displayedData.filter(
    (medium) =>
      !('statusCode' in medium && medium.statusCode === MediaStatusCodes.Conf) &&
      !mediaProperty?.some(({ id }) => id === medium.id),
  ).length;
