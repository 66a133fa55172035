import type { SupportedLocale } from '@vd/base/constants/markets';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';

export type ListingPreview = ReturnType<typeof toListingPreview>;

/** What the summary shows of a listing. */
export const toListingPreview = (listing: ManagedListing, locale: SupportedLocale) => ({
  id: listing.id,
  headline: listing.titles?.[locale] || listing.localizedTitle || '',
  typeText: listing.typeText,
  propertyTypeText: listing.property?.typeText ?? '',
  bedrooms: listing.sizes?.bedrooms?.value,
  floorArea: listing.sizes?.floorArea?.[0]?.text,
  price: listing.price?.pretty ?? '',
  thumbnailUrl: Object(listing.media?.cover).V150 as string | undefined,
});
