import { atom } from 'jotai';
import { listingAtom, listingCreationEventTrackingAtom } from '../../../draft/listingAtoms';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import { projectDetailsAtom } from '../../../draft/projectAtoms';
import { yesOrNo } from '../../../draft/state';
import { galleryEventsAtom } from './galleryEvents';

/** What the gallery holds and what the agent did there, as analytics want it. */
export const galleryEventTrackingAtom = atom((get) => {
  const common = get(listingCreationEventTrackingAtom);
  if (!common) return undefined;
  const listing = get(listingAtom);
  const events = get(galleryEventsAtom);
  const limits = get(galleryValidationAtom);
  const project = get(projectDetailsAtom)?.media;
  const photos = listing?.mediaListing ?? [];
  const videos = listing?.mediaListingVideos ?? [];
  const floorplans = listing?.mediaListingFloorplans ?? [];
  const projectFloorplans = listing?.mediaPropertyFloorplans ?? [];
  const tours = listing?.mediaListingVirtualTours ?? [];
  const amounts: [section: string, amount: number, limit: number][] = [
    ['photos', photos.length, limits.maxUnitPhotos],
    ['videos', videos.length, limits.maxUnitVideos],
    ['floorplans', floorplans.length, limits.maxUnitFloorplans],
    ['virtualtours', tours.length, limits.maxUnitVirtualTours],
  ];
  return {
    event: common.event,
    label: 'add_gallery',
    listingCreationEventPayload: common.payload,
    payload: {
      ...common.payload,
      project_photos: project?.photos?.length ?? 0,
      uploaded_photos: photos.length,
      floorplan_available: yesOrNo(Boolean(project?.siteplans?.length)),
      floorplans_added: yesOrNo(projectFloorplans.length + floorplans.length > 0),
      no_of_auto_tag_added: events.autoTaggedMedia.length,
      no_of_manual_tag_added: events.manualTagCount,
      no_of_auto_tag_edited: events.autoTagModifiedCount,
      suspended_photos: photos.filter(({ statusCode }) => statusCode !== 'ACT').length,
      suspended_appealed: events.appealedMedia.length,
      no_of_rotated: events.rotatedMedia.length,
      deleted_photos: events.deletedImagesCount,
      no_of_videos: videos.length,
      no_of_embedded_videos: videos.filter(({ embed_html }) => embed_html).length,
      virtual_tour: yesOrNo(tours.length > 0),
      ai_video_generated: yesOrNo(events.hasAiVideoGenerationIntent),
      ai_video_button_location: events.aiVideoCTALocation,
      upload_more_photos: yesOrNo(events.needMoreImages),
      max_size_category: events.maxSizeHitSections,
      max_limit_category: amounts
        .filter(([, amount, limit]) => amount >= limit)
        .map(([section]) => section),
    },
  };
});
