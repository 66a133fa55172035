import type { DeviceMediaType } from './DeviceMediaAsset';

/** What the album of everything is called. */
export const MEDIA_TYPE_TO_ALBUM_TITLE_MAP: Record<DeviceMediaType, string> = {
  All: 'edit_listing.media_gallery_all_albums',
  Photos: 'edit_listing.media_gallery_all_photos',
  Videos: 'edit_listing.media_gallery_all_videos',
};

/** Formats that no listing takes. */
export const UNSUPPORTED_TYPES: readonly string[] = ['gif', 'webp'];

/** How long the list of albums waits for a cover. */
export const MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS = 5_000;
export const ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS = 20_000;
