/*
 * Determines how many media a listing may have and whether it has enough photos. The draft's
 * property sub-type and auction state go to a use case that picks the limits for the build
 * profile, and `galleryValidationAtom` puts the defaults in place of an answer that is not a
 * success. The photo check then counts active photos against the minimum from there. Two flags
 * hold whether the error and the warning are on show.
 */
import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { succeededOr, success } from '@core/result';
import { atomWithResult, ObservableUseCase, type ReportException } from '@core/usecase';
import { atom } from 'jotai';
import { of } from 'rxjs';
import { flowAtom } from '../../base/flowAtom';
import { MediaStatus } from '../../data/media/codes';
import { listingAtom } from '../listingAtoms';

/** How many media a listing may have, and how many photos it needs. */
export interface GalleryLimits {
  maxUnitPhotos: number;
  minUnitPhotos: number;
  maxUnitVideos: number;
  maxUnitVirtualTours: number;
  maxUnitFloorplans: number;
}

/**
 * Singapore uses these as they stand, and the other profiles override single values. They are also
 * the limits in force before the use case has answered.
 */
const defaultLimits: GalleryLimits = {
  maxUnitPhotos: 40,
  minUnitPhotos: 3,
  maxUnitVideos: 10,
  maxUnitVirtualTours: 20,
  maxUnitFloorplans: 5,
};

/**
 * Typed as unknown so that `includes` accepts a sub-type that is null or undefined.
 */
const landSubTypes: unknown[] = ['BLAND', 'RLAND', 'ILAND', 'ALAND', 'CLAND'];

interface Property {
  propertySubTypeCode?: string | null;
  isAuction: boolean;
}

export class GetGalleryValidationUseCase extends ObservableUseCase<[Property], GalleryLimits> {
  constructor(private readonly profile: BuildProfileId) {
    super();
  }

  execute({ propertySubTypeCode, isAuction }: Property) {
    // Counts for the Malaysia and Orlenta profiles only. A listed land sub-type or an auction
    // needs 1 photo, anything else 5 in place of the default 3; a sub-type that is not known yet
    // falls under the 5.
    const minUnitPhotos = isAuction || landSubTypes.includes(propertySubTypeCode) ? 1 : 5;
    const malaysia = { ...defaultLimits, minUnitPhotos };
    const limits: Record<BuildProfileId, GalleryLimits> = {
      [BuildProfile.Singapore]: defaultLimits,
      [BuildProfile.Malaysia]: malaysia,
      [BuildProfile.Orlenta]: malaysia,
      [BuildProfile.Thailand]: {
        ...defaultLimits,
        maxUnitPhotos: 50,
        minUnitPhotos: 1,
        maxUnitVideos: 20,
      },
    };
    return of(success(limits[this.profile]));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(GetGalleryValidationUseCase, [buildProfileId]);

const subTypeAtom = atom((get) => get(listingAtom)?.propertySubType);
/**
 * Either sign is enough. An absent toggle counts as off.
 */
const isAuctionAtom = atom((get) => {
  const listing = get(listingAtom);
  return listing?.listingTypeSubTypeCode === 'AUC' || listing?.auctionDateToggled === true;
});

/**
 * Starts as a success, so that readers have limits to work with from the first render.
 */
export const galleryValidationResultAtom = atomWithResult(
  (invoke, get) =>
    invoke(GetGalleryValidationUseCase, {
      propertySubTypeCode: get(subTypeAtom),
      isAuction: get(isAuctionAtom),
    }),
  { initialValue: success(defaultLimits) },
);

export const galleryValidationAtom = atom((get) =>
  succeededOr(get(galleryValidationResultAtom), defaultLimits),
);

/** Whether the listing has enough photos that buyers can see, and how many they cannot. */
export const galleryModuleValidationAtom = atom((get) => {
  const listing = get(listingAtom);
  // Before the draft is there, nothing is held against it.
  if (!listing) return { isValid: true, suspendedImages: 0 };
  const photos = listing.mediaListing ?? [];
  const active = photos.filter(({ statusCode }) => statusCode === MediaStatus.Active).length;
  const { minUnitPhotos } = get(galleryValidationAtom);
  // Every photo that is not active counts as suspended here, whatever its status. With a minimum
  // of 5 and 6 photos of which 4 are active, the result is invalid with 2 suspended.
  return { isValid: active >= minUnitPhotos, suspendedImages: photos.length - active };
});

/** Set once the agent has tried to go on. */
export const showGalleryValidationErrorAtom = flowAtom(false);

/** Whether the warning shows that some photos are suspended. */
export const showSuspendedImagesModalAtom = flowAtom(false);
