import { MediaClass, MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import type { ListingDocument, ListingMedia, ListingMediaItem } from './ListingDocument';
import { copyOf } from './listingFacts';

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

const withNumber = (item: unknown) =>
  item && typeof item === 'object' && 'id' in item ? { ...item, id: Number(item.id) } : item;

/** The service may write ids as texts, which here are those of files on their way. */
export const readMedia = (media: ListingMedia): ListingMedia =>
  Object.fromEntries(
    Object.entries(media).map(([section, items]) => [
      section,
      Array.isArray(items) ? items.map(withNumber) : withNumber(items),
    ]),
  );

/** A photo that can stand for the listing in the place of a suspended one. */
export const findCoverPhoto = ({ media }: ListingDocument): ListingMediaItem | undefined =>
  [...(media?.listing ?? [])]
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0))
    .find(({ id, statusCode }) => id !== media?.cover?.id && statusCode === MediaStatusCodes.Act);

/** The media of a class. */
export const mediaOf = ({ media }: ListingDocument, mediaClass: string): ListingMediaItem[] => {
  const section = getMediaFieldName(mediaClass);
  return (section && media?.[section]) ?? [];
};

/** The place of a medium among those of its kind. */
export function placeOf({ media }: ListingDocument, mediaId?: number) {
  const kinds = Object.values(sections).map((section) => media?.[section] ?? []);
  const items = kinds.find((kind) => kind.some(({ id }) => id === mediaId)) ?? [];
  return [...items]
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0))
    .findIndex(({ id }) => id === mediaId);
}

/** The listing without one of its media. */
export function withoutMedium(listing: ListingDocument, mediaId: number, mediaClass: string) {
  const copy = copyOf(listing);
  const items = mediaOf(copy, mediaClass);
  const index = items.findIndex(({ id }) => id === mediaId);
  if (index >= 0) items.splice(index, 1);
  return copy;
}

/** The listing without a floor plan that it shows of its project. */
export function withoutFloorPlan(listing: ListingDocument, planId: number) {
  const copy = copyOf(listing);
  const { excluded, propertyFloorplans } = copy.media ?? {};
  copy.media = { ...copy.media, excluded: [...(excluded ?? []), planId] };
  if (propertyFloorplans) {
    copy.media.propertyFloorplans = propertyFloorplans.filter(({ id }) => id !== planId);
  }
  return copy;
}
