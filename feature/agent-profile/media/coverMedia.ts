import { MediaTypes } from '@core/services/media';
import type { CoverMedia } from '@feature/agent-profile/data/storedForms';

/** How the cover of a profile is shown. */
export const CoverMediaMode = {
  SingleImage: 'single-image',
  SingleVideo: 'single-video',
  SingleEmbed: 'single-embed',
  Slideshow: 'slideshow',
} as const;
export type CoverMediaMode = (typeof CoverMediaMode)[keyof typeof CoverMediaMode];

const { Image, Movie, Video, Vtour } = MediaTypes;

/** The last one stands in profiles that the app has stored itself. */
const videoTypes: string[] = [Movie, Video, 'VIDEO'];
const playerSites = /youtube\.com|vimeo\.com/;

export const isVideoMedia = ({ mediaType }: Pick<CoverMedia, 'mediaType'>) =>
  videoTypes.includes(mediaType);

/** A video of another site, which is shown by its player. */
export const isLinkedVideo = ({ mediaType }: CoverMedia) => !mediaType || mediaType === Vtour;

/** For a cover that is not empty. */
export function getCoverMediaMode([first, ...others]: CoverMedia[]): CoverMediaMode {
  if (others.length > 0) return CoverMediaMode.Slideshow;
  const { mediaType = '', mediaUrl = '' } = first ?? {};
  if (mediaType === Image) return CoverMediaMode.SingleImage;
  if (mediaType === Movie || mediaType === Video) return CoverMediaMode.SingleVideo;
  if (!mediaType || playerSites.test(mediaUrl)) return CoverMediaMode.SingleEmbed;
  return isVideoMedia({ mediaType }) ? CoverMediaMode.SingleVideo : CoverMediaMode.SingleImage;
}

/** The ids that the service can know, each once. */
export const normalizeMediaIds = (ids: unknown[] = []) => [
  ...new Set(ids.filter((id): id is number => typeof id === 'number' && id > 0)),
];

interface Slideshow {
  allExistingIds: number[];
  deletedExistingIds: number[];
  hasExistingVisibleItems: boolean;
  hasNewItems: boolean;
}

/** What goes when a slideshow is saved. One of new photos alone replaces the whole cover. */
export const buildSlideshowDeleteIds = ({
  allExistingIds,
  deletedExistingIds,
  hasExistingVisibleItems,
  hasNewItems,
}: Slideshow) =>
  normalizeMediaIds(hasNewItems && !hasExistingVisibleItems ? allExistingIds : deletedExistingIds);
