import type { ListingImage, ListingVideo } from '@core/local-database';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';

export type Medium = ListingImage & ListingVideo;

/** A medium as a grid shows it. */
export interface GalleryItem {
  medium: Medium;
  menu: MediaMenuAction[];
  onClick?: () => void;
  /** A word on the picture, such as its caption. */
  label?: string | null;
  /** AI is about to find the label. */
  isTagging?: boolean;
}

export const isMediaVideo = ({ file, embed_html }: Medium) => Boolean(file || embed_html);
