import type { ListingMediaItem } from '../../document/ListingDocument';
import type { UploadQueueEntry } from '../uploads/UploadQueueEntry';

/** What a section shows: media of the listing, then the files on their way to it. */
export type DisplayedMedium = ListingMediaItem | UploadQueueEntry;

export const isUploading = (medium: DisplayedMedium): medium is UploadQueueEntry =>
  typeof medium.id === 'string';

export const isListed = (medium: DisplayedMedium): medium is ListingMediaItem & { id: number } =>
  typeof medium.id === 'number';
