/*
 * Flattens a BFF listing into the fields the insights show. Nearly every step is optional, so a
 * sparse listing gives undefined fields and doesn't throw.
 */
import type { UnifiedListing } from '@core/services/mobile-bff';

const secondsPerDay = 86_400;

/** The listing that the insights are about. */
export type LpiListingMeta = ReturnType<typeof mapResponseToListingMeta>;

/**
 * Text falls back step by step: the title in the locale, a headline in it, then the first title in
 * some language. ?? skips null and undefined only, so an empty title is kept and a minimum price
 * of 0 becomes "0".
 */
export function mapResponseToListingMeta(listing: UnifiedListing, locale: string) {
  const { location, unitDetails, price, urls } = listing;
  const rooms = unitDetails?.configuration;
  const project = listing.project?.metaByType?.verified;
  return {
    title:
      listing.title?.[locale] ??
      listing.headlines?.find((headline) => headline.locale === locale)?.text ??
      // A title in another language says more than none.
      Object.values(listing.title ?? {}).flatMap((text) => text ?? [])[0],
    imageUrl: listing.media?.cover?.[0]?.urlTemplate?.replace(/\$\{viewType\}/, 'V550'),
    address: location?.address?.formatted,
    beds: rooms?.bedrooms?.value,
    baths: rooms?.bathrooms?.value,
    extraRooms: rooms?.extrarooms?.value,
    parkingSpots: unitDetails?.parkingSpots,
    floorArea: unitDetails?.dimensions?.floor?.size?.[0]?.formatted,
    propertyTypeText: project?.property?.type?.text,
    projectId: project?.id,
    saleTypeText: listing.listingType?.text,
    price: price?.formatted ?? price?.min?.toString(),
    daysOnMarket: daysSince(listing.dates?.firstPosted?.timestamp),
    listingUrl: urls?.listing?.desktopByLocales?.[locale] ?? urls?.listing?.mobile,
    location,
  };
}

function daysSince(timestamp?: number) {
  // A timestamp of 0 counts as missing too.
  if (!timestamp) return undefined;
  const now = Math.floor(Date.now() / 1000);
  // In seconds, rounded down: 86,390 gives 0 and 86,400 gives 1. Future timestamps are held at 0.
  return Math.floor(Math.max(0, now - timestamp) / secondsPerDay);
}
