import { getListingName } from '@core/services/getListingName';
import { getCoverPhoto } from '@vd/domain/listing/facts/getCoverPhoto';
import { getListingAreaSize } from '@vd/domain/listing/facts/getListingAreaSize';
import { getListingTitle } from '@vd/domain/listing/facts/getListingTitle';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';

/** A listing as the screens about many reposts show it. */
export interface RepostEntry {
  id: number;
  title: string;
  /** The address of its cover photo. */
  image?: string;
  propertyType: string;
  /** 0 for a studio, -1 for a room; nothing for a shop or an office. */
  bedroom?: number;
  area: string;
}

export const toRepostEntry = (listing: ManagedListing, locale: string): RepostEntry => ({
  id: listing.id,
  title: getListingName(getListingTitle(listing, locale), listing.property),
  image: getCoverPhoto(listing),
  propertyType: listing.property?.typeText ?? '',
  bedroom: listing.isCommercial ? undefined : listing.sizes?.bedrooms?.value,
  area: getListingAreaSize(listing),
});
