/*
 * Gathers what the gallery shows into one object: the listing's own media, the pictures of its
 * project and a few switches that depend on the market. It is derived anew from the draft, the
 * project and the build profile, and a missing draft or project gives empty lists. Project photos
 * count as picked unless excluded, project floor plans only when included. `mediaLists` links a
 * section to the key under which its media stand in that object.
 */
import { BuildProfile, marketOf } from '@core/env';
import type { ListingImage } from '@core/local-database';
import { atom } from 'jotai';
import { lcv2ProjectPhotosAppOrlEnabledParamAtom } from '../../base/parameterAtoms';
import { ListingStatus } from '../../data/listings-wrapper/codes';
import { MediaSection, MediaStatus } from '../../data/media/codes';
import type { ProjectDetails } from '../../data/project/ProjectDetails';
import { listingAtom } from '../listingAtoms';
import { projectDetailsAtom } from '../projectAtoms';
import { buildProfileAtom } from '../state';

type ProjectMedium = NonNullable<NonNullable<ProjectDetails['media']>['photos']>[number];

/**
 * A medium without a status code is not suspended, so `getValidImages` keeps it.
 */
export const isSuspended = ({ statusCode }: { statusCode?: string }) =>
  statusCode === MediaStatus.Suspended;

export const getValidImages = <Medium extends { statusCode?: string }>(
  media: readonly Medium[] = [],
) => media.filter((medium) => !isSuspended(medium));

/** A suspended photo does not come first, unless all are suspended. */
function orderedForDisplay<Photo extends { statusCode?: string }>(photos: Photo[]) {
  const [first] = photos;
  const [shown] = getValidImages(photos);
  // Nothing moves if the list is empty, if all photos are suspended or if the first one can be
  // shown already. Otherwise the first photo that is not suspended moves to the front and the rest
  // keep their order: with only S suspended, S, A, B becomes A, S, B.
  if (!first || !shown || !isSuspended(first)) return photos;
  return [shown, ...photos.filter((photo) => photo !== shown)];
}

/**
 * The size is part of the address, so another size needs only a text replacement. An address
 * without `R550X550` comes back unchanged, and a missing one becomes an empty string.
 */
export const resolveProjectFloorplanUrl = (url: string | undefined, size: string) =>
  url?.replace('R550X550', size) ?? '';

/** A picture of the project in the sizes that the gallery shows. */
const pictureOf = (medium: ProjectMedium): ListingImage => ({
  ...medium,
  V150: resolveProjectFloorplanUrl(medium.url, 'R150X150'),
  V350: resolveProjectFloorplanUrl(medium.url, 'R350X350'),
  V550: resolveProjectFloorplanUrl(medium.url, 'R800X800'),
});

/** The media of the listing and of its project, as the gallery shows them. */
export const galleryUIAtom = atom((get) => {
  const listing = get(listingAtom);
  const project = get(projectDetailsAtom);
  const profile = get(buildProfileAtom);
  const photos = listing?.mediaListing ?? [];
  const excluded = listing?.mediaExcluded ?? [];
  const included = listing?.mediaIncluded ?? [];
  const propertyImages = (project?.media?.photos ?? []).map(pictureOf);
  // The plans of all unit types end up in one flat list. The caption is set after the spread, so
  // the name of the unit type replaces a caption that the plan may have had.
  const propertyFloorplans = (project?.unit_types ?? []).flatMap(({ name, media }) =>
    (media?.floorplans ?? []).map((plan) => ({ ...pictureOf(plan), caption: name })),
  );
  const isMY = profile === BuildProfile.Malaysia;
  const isORL = profile === BuildProfile.Orlenta;
  // With photos 7 and 8 and 7 excluded, only 8 is picked; with nothing included, no floor plan is.
  // `coverIn` is a constant declared further down, which works because this function runs only
  // after the module has loaded.
  return {
    id: listing?.id,
    listingId: listing?.listingId ?? undefined,
    statusCode: listing?.statusCode,
    isActiveListing: listing?.statusCode === ListingStatus.Active,
    cover: coverIn(listing?.mediaCover),
    excluded,
    included,
    orderedImages: orderedForDisplay(photos),
    validImages: getValidImages(photos),
    propertyImages,
    pickedProjectImages: propertyImages.filter(({ id }) => !excluded.includes(id)),
    propertyFloorplans,
    pickedProjectFloorplans: propertyFloorplans.filter(({ id }) => included.includes(id)),
    listingFloorplans: listing?.mediaListingFloorplans ?? [],
    listingVideos: listing?.mediaListingVideos ?? [],
    listingVirtualTours: listing?.mediaListingVirtualTours ?? [],
    region: marketOf(profile),
    shouldShowOnboardingMessage: isMY || isORL,
    shouldHideProjectPhotosForLcv2Orl:
      isORL && listing?.listingVersion === 2 && get(lcv2ProjectPhotosAppOrlEnabledParamAtom),
  };
});

/** Under which name the media of each section are found there. */
export const mediaLists = {
  [MediaSection.Photo]: 'orderedImages',
  [MediaSection.FloorPlan]: 'listingFloorplans',
  [MediaSection.Video]: 'listingVideos',
  [MediaSection.VirtualTour]: 'listingVirtualTours',
} as const;

/** A listing that was just created says with an empty list that it has no cover. */
const coverIn = (cover?: object | null) =>
  cover && 'id' in cover ? (cover as { id: ListingImage['id'] }) : undefined;
