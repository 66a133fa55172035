import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext, Routes } from '@vd/base/navigation/FeatureRoutes';
import {
  EDIT_PHOTO,
  EMBED_GUIDE,
  EMBED_VIDEO,
  FLOORPLAN_GALLERY,
  FLOORPLAN_LIBRARY,
  MANAGE_LIBRARY,
  MEDIA_ALBUMS,
  MEDIA_CAPTION,
  MEDIA_GALLERY,
  REQUEST_REVIEW,
} from '@vd/base/navigation/routes';
import { modalPage, textParam, withHeader } from '@vd/kit/navigation/screenOptions';

const titled =
  (id: string) =>
  ({ formatMessage }: OptionsContext) => ({ ...withHeader, title: formatMessage({ id }) });

const caption = titled('edit_listings.add_photo_caption');

/** Over the whole app. */
export const mediaRoutes = {
  root: {
    [FLOORPLAN_GALLERY]: {
      screen: lazyScreen(
        async () => (await import('../floor-plans/FloorPlanGalleryScreen')).FloorPlanGalleryScreen,
      ),
    },
  },
  modals: {
    [MEDIA_ALBUMS]: {
      screen: lazyScreen(async () => (await import('../device-gallery/AlbumsScreen')).AlbumsScreen),
      options: ({ formatMessage }) => ({
        ...modalPage(),
        title: formatMessage({ id: 'edit_listing.media_gallery_albums' }),
      }),
    },
    [MEDIA_GALLERY]: {
      screen: lazyScreen(
        async () => (await import('../device-gallery/GalleryScreen')).GalleryScreen,
      ),
      options: withHeader,
    },
    [EDIT_PHOTO]: {
      screen: lazyScreen(async () => (await import('./captions/EditPhotoScreen')).EditPhotoScreen),
      options: caption,
    },
    [MEDIA_CAPTION]: {
      screen: lazyScreen(
        async () => (await import('./captions/MediaCaptionScreen')).MediaCaptionScreen,
      ),
      options: caption,
    },
  },
} satisfies FeatureRoutes;

/** Over the steps of the editor. */
export const editorMediaRoutes: Routes = {
  [EMBED_VIDEO]: {
    screen: lazyScreen(async () => (await import('./embed/EmbedVideoScreen')).EmbedVideoScreen),
    options: ({ route }) => ({ ...withHeader, title: textParam(route, 'headerTitle') }),
  },
  [EMBED_GUIDE]: {
    screen: lazyScreen(
      async () => (await import('./embed/EmbedVideosGuideScreen')).EmbedVideosGuideScreen,
    ),
    options: titled('edit_listings.embed_video_guide'),
  },
  [REQUEST_REVIEW]: {
    screen: lazyScreen(
      async () => (await import('./review/RequestReviewScreen')).RequestReviewScreen,
    ),
    options: titled('suspended_photo.title'),
  },
  [MANAGE_LIBRARY]: {
    screen: lazyScreen(
      async () => (await import('./library/ManageLibraryScreen')).ManageLibraryScreen,
    ),
    options: titled('edit_listings.project_photos'),
  },
  [FLOORPLAN_LIBRARY]: {
    screen: lazyScreen(
      async () => (await import('../floor-plans/FloorPlanLibraryScreen')).FloorPlanLibraryScreen,
    ),
    options: titled('edit_listings.project_floorplans'),
  },
};
