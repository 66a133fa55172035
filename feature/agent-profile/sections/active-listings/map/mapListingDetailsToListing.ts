import type { ListingCard, ListingDetails } from '@core/services/marketplace-bff';

/** The details of a listing as its card shows them; what is missing stays empty. */
export const mapListingDetailsToListing = ({
  id,
  media,
  title,
  price,
  unitDetails,
  project,
  location,
  urls,
}: ListingDetails): ListingCard => ({
  id,
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the service's own placeholder
  media: { cover: { V550: media?.cover?.[0]?.urlTemplate?.replace('${viewType}', 'V550') ?? '' } },
  name: title?.en,
  price: { pretty: price?.formatted },
  sizes: unitDetails?.configuration,
  typeText: project?.metaByType?.verified?.property?.subType?.text,
  fullAddress: location?.address?.formatted,
  urls,
});
