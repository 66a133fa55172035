import type { PropertyListing } from '../store/records';

/** A listing as the search knows it. */
export interface FoundListing {
  id?: number | string;
  localizedTitle?: string;
  address?: string;
  locationByLocale?: { en?: { fullAddress?: string } };
  sizes?: { bedrooms?: { value?: number }; bathrooms?: { value?: number } };
  bedrooms?: number;
  bathrooms?: number;
  propertyTypes?: string[];
  property?: { id?: number | string; typeText?: string };
  price?: { pretty?: string };
  media?: { cover?: { V550?: string } };
  urls?: { listing?: { mobile?: string } };
  type?: string;
  propertyId?: number | string;
}

export const mapToPropertyListings = (found: readonly FoundListing[] = []): PropertyListing[] =>
  found.map((listing) => ({
    id: listing.id,
    title: listing.localizedTitle ?? '',
    address: listing.address ?? listing.locationByLocale?.en?.fullAddress ?? '',
    bedrooms: listing.sizes?.bedrooms?.value ?? listing.bedrooms ?? 0,
    bathrooms: listing.sizes?.bathrooms?.value ?? listing.bathrooms ?? 0,
    propertyTypes:
      listing.propertyTypes ?? [listing.property?.typeText ?? ''].filter((type) => type),
    price: listing.price?.pretty ?? '',
    imageUrl: listing.media?.cover?.V550 ?? '',
    unitUrl: listing.urls?.listing?.mobile ?? '',
    type: listing.type ?? '',
    propertyId: listing.propertyId ?? listing.property?.id ?? '',
  }));
