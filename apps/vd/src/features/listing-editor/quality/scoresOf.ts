import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';
import { minFloorSizeValidation } from '../validation/minFloorSizeValidation';

/** What a listing has to say or show to meet a criterion, as far as the app can tell. */
const isMet: Record<string, (listing: ListingDocument) => unknown> = {
  '3_user_photos': ({ media }) => (media?.listing?.length ?? 0) >= 3,
  '1_user_photo': ({ media }) => media?.listing?.length,
  videos_or_virtual_tours: ({ media }) =>
    media?.listingVideos?.length || media?.listingVirtualTours?.length,
  description: ({ localizedDescription }) => localizedDescription,
  floorplans: ({ media }) => media?.listingFloorplans?.length || media?.propertyFloorplans?.length,
  property: ({ property }) => property?.id,
  location: ({ location }) => location?.postalCode,
  price: ({ price }) => price?.value || price?.type,
  floorarea: ({ sizes }) => sizes?.floorArea?.[0]?.value,
  unit_features: ({ propertyUnit, isCommercial }) => isCommercial || propertyUnit?.features?.length,
  furnishing: ({ propertyUnit, isCommercial }) => isCommercial || propertyUnit?.furnishing,
  bathrooms: ({ sizes, isCommercial }) => isCommercial || sizes?.bathrooms?.value,
  min_psu: (listing) => !listing.price?.value || minFloorSizeValidation(listing),
};

/** Which criteria a listing meets (1) and which it does not (0). */
export const scoresOf = (listing: ListingDocument) =>
  Object.fromEntries(
    Object.entries(isMet).map(([key, isRight]) => [key, isRight(listing) ? 1 : 0]),
  );
