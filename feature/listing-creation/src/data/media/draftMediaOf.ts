/*
 * Turns the media of a listing on the service into the lists a draft keeps, and joins such lists
 * with those a draft has gained since. Pictures and videos are first mapped to the draft's shape,
 * with size addresses filled in from a template; then the listing's own lists, except site plans,
 * are sorted and numbered from 1. Project media and site plans skip that last step and keep their
 * incoming order.
 */
import { Config } from '@core/env';
import type { ListingImage, ListingVideo } from '@core/local-database';
import type { ServiceImage, ServiceMedia, ServiceVideo } from '../listings-wrapper/ServiceListing';

/** The media of a listing on the service, as its draft keeps them. Without a cover the old one stays. */
export function draftMediaOf(media: ServiceMedia = {}) {
  const { listingImages, listingFloorPlans, listingSitePlans, listingVideos, cover } = media;
  return {
    mediaListing: numbered(imagesOf(listingImages)),
    mediaListingFloorplans: numbered(imagesOf(listingFloorPlans)),
    mediaListingSiteplans: imagesOf(listingSitePlans),
    mediaListingVideos: numbered(videosOf(listingVideos)),
    mediaListingVirtualTours: numbered(videosOf(media.listingVirtualTours)),
    mediaProperty: imagesOf(media.project),
    mediaPropertyFloorplans: imagesOf(media.projectFloorPlans),
    ...(cover && { mediaCover: cover }),
  };
}

const ownMedia = [
  'mediaListing',
  'mediaListingFloorplans',
  'mediaListingVideos',
  'mediaListingVirtualTours',
] as const;
type OwnMedia = Partial<Record<(typeof ownMedia)[number], (ListingImage | ListingVideo)[] | null>>;

/** The media that a listing was read with, and behind them those that its draft has got meanwhile. */
export const withArrived = (read: OwnMedia, draft: OwnMedia) =>
  Object.fromEntries(
    ownMedia.map((list) => {
      // On a shared id the entry that was read wins, and the draft's is dropped: read 1, 2 and
      // draft 2, 3 give 1, 2, 3. A null or missing list counts as empty.
      const media = read[list] ?? [];
      const known = new Set(media.map(({ id }) => id));
      return [list, [...media, ...(draft[list] ?? []).filter(({ id }) => !known.has(id))]];
    }),
  );

export const imagesOf = (images: ServiceImage[] = []): ListingImage[] =>
  images.map((image) => {
    // The first address present serves as template. One without a placeholder comes back unchanged
    // from `urlOf`, so a picture with only V150 'small' gets 'small' for V350 too.
    const template = image.urlTemplate ?? image.thumbnailUrl ?? image.V150 ?? image.V550 ?? '';
    return {
      id: image.id,
      caption: image.caption,
      statusCode: image.statusCode,
      suspReason: image.suspReason,
      appealComment: image.appealComment,
      appealSent: image.appealSent,
      sortOrder: image.sortOrder,
      V150: image.V150 ?? urlOf(template, 'V150'),
      V350: urlOf(template, 'V350'),
      V550: image.V550 ?? urlOf(template, 'R550X550'),
      rotationAngle: image.rotationAngle,
      savedRotationAngle: image.savedRotationAngle,
      isCover: image.isCover,
    };
  });

/**
 * Takes each video under either set of names, such as `url` or `file`, with the first preferred. A
 * ready `thumb` is kept as it is; otherwise one is made from `thumbnailUrl`.
 */
const videosOf = (videos: ServiceVideo[] = []): ListingVideo[] =>
  videos.map((video) => ({
    id: video.id,
    file: video.url ?? video.file,
    embed_html: video.embedHtml ?? video.embed_html,
    thumb: video.thumb ?? urlOf(video.thumbnailUrl ?? '', 'V150'),
    type: video.type,
    width: video.width,
    height: video.height,
    caption: video.caption,
    sortOrder: video.sortOrder,
    statusCode: video.statusCode,
    suspReason: video.suspReason,
    appealSent: video.appealSent,
    appealComment: video.appealComment,
    convertedVideoUrls: video.converted ?? video.convertedVideoUrls,
    isConverted: video.isConverted,
    isCover: video.isCover,
  }));

/** The address of one size. The second brand's pictures come in a size of their own, but for V350. */
function urlOf(template: string, size: 'V150' | 'V350' | 'R550X550') {
  // For the second brand both V150 and R550X550 become 800x800-fit, so those two addresses are the
  // same.
  const isOrlenta = template.includes(Config.ORIGINS['orlenta-images']);
  return template.replace(/\$\{viewType\}/, isOrlenta && size !== 'V350' ? '800x800-fit' : size);
}

/**
 * A missing `sortOrder` counts as 0 and so comes before positive ones.
 */
export const bySortOrder = (one: { sortOrder?: number }, other: { sortOrder?: number }) =>
  (one.sortOrder ?? 0) - (other.sortOrder ?? 0);

/**
 * Sorts a copy, as `sort` would reorder the caller's array. Orders 7 and 3 become 2 and 1, closing
 * gaps; equal ones keep their incoming order.
 */
const numbered = <T extends { sortOrder?: number }>(media: T[]) =>
  [...media].sort(bySortOrder).map((medium, index) => ({ ...medium, sortOrder: index + 1 }));
