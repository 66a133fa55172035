import type { ManagedListing } from '../ManagedListing';

/** What the expected gain of a product is reckoned from. */
export const constructListingDataBody = ({ listing }: { listing: ManagedListing }) => ({
  listingId: listing.id,
  listingType: listing.typeCode,
  propertyId: listing.property?.id,
  propertyTypeCode: listing.property?.typeCode,
  propertyTypeGroup: listing.property?.typeGroup,
  district: listing.location?.districtText,
  postalCode: listing.location?.postalCode,
  bedrooms: listing.sizes?.bedrooms?.value,
  bathrooms: listing.sizes?.bathrooms?.value,
  price: listing.price?.pretty,
  qualityScore: listing.qualityScore,
});
