import { MediaClass, MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import type { ListingDocument, ListingMediaItem } from '@vd/domain/reference-data/ListingDocument';

const sections = {
  [MediaClass.UploadedPhoto]: 'listing',
  [MediaClass.UploadedFloorPlan]: 'listingFloorplans',
  [MediaClass.UploadedMovie]: 'listingVideos',
  [MediaClass.UploadedTour]: 'listingVirtualTours',
} as const;

export type MediaSection = (typeof sections)[keyof typeof sections];

/** Where a listing keeps its media of a class; nothing for the classes that it does not keep. */
export const getMediaFieldName = (mediaClass: string): MediaSection | undefined =>
  new Map<string, MediaSection>(Object.entries(sections)).get(mediaClass);

/** A photo that can stand for the listing in the place of a suspended one. */
export const findCoverPhoto = ({ media }: ListingDocument): ListingMediaItem | undefined =>
  [...(media?.listing ?? [])]
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0))
    .find(({ id, statusCode }) => id !== media?.cover?.id && statusCode === MediaStatusCodes.Act);
