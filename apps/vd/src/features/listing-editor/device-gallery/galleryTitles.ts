import { MediaClass } from '@vd/base/constants/mediaCodes';
import type { DeviceMediaType } from './fetching/DeviceMediaAsset';

export const DEFAULT_MEDIA_TYPE: DeviceMediaType = 'Photos';

type Titles = Record<MediaClass, string>;

const titlesOf = (photos: string, floorPlans: string, movies: string, tours = movies): Titles => ({
  [MediaClass.UploadedPhoto]: photos,
  [MediaClass.UploadedFloorPlan]: floorPlans,
  [MediaClass.UploadedMovie]: movies,
  [MediaClass.UploadedTour]: tours,
  [MediaClass.Aphotos]: '',
  [MediaClass.Pphotos]: '',
});

export const MULTISELECT_TITLE_MAP = titlesOf(
  'edit_listing.media_gallery_multiselect_photos_title',
  'edit_listing.media_gallery_multiselect_floorplans_title',
  'edit_listing.media_gallery_multiselect_videos_title',
);

export const LIMIT_REACHED_TITLE_MAP = titlesOf(
  'edit_listing.media_gallery_multiselect_limit_reached_photos',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans',
  'edit_listing.media_gallery_multiselect_limit_reached_videos',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour',
);

/** Where the listing holds none of the class yet. */
export const LIMIT_REACHED_0_UPLOADED_TITLE_MAP = titlesOf(
  'edit_listing.media_gallery_multiselect_limit_reached_photos_0_uploaded',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans_0_uploaded',
  'edit_listing.media_gallery_multiselect_limit_reached_videos_0_uploaded',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour_0_uploaded',
);
