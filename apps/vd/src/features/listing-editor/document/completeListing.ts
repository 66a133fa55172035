import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { defaultPosition } from '../rules/marketRules';
import type { ListingDocument } from './ListingDocument';
import { copyOf } from './listingFacts';

/** Adds what the service expects of every listing. */
export function completeListing(
  listing: ListingDocument,
  user?: { agentId: number; fullName?: string },
) {
  const { agentId: id = '', fullName: name = '' } = user ?? {};
  listing.agent ??= { id, name };
  if (!listing.location?.latitude || !listing.location.longitude) {
    listing.location = { ...listing.location, ...defaultPosition };
  }
  if (Config.COUNTRY === Countries.Th && listing.id !== undefined) listing.localizedHeadline = '';
}

/** A missing number is shown as 0, and becomes that as soon as the form shows it. */
const roomsOf = ({ sizes }: ListingDocument) => [
  sizes?.bedrooms?.value ?? 0,
  sizes?.bathrooms?.value ?? 0,
];

/** Leaves out the floor plans of the project that were chosen for other numbers of rooms. */
export function dropFloorPlans(
  listing: ListingDocument,
  before: ListingDocument,
  shown?: readonly { id?: number }[],
) {
  const { media } = listing;
  const [bedrooms, bathrooms] = roomsOf(before);
  const rooms = roomsOf(listing);
  if (!media || (rooms[0] === bedrooms && rooms[1] === bathrooms)) return;
  // The service may have null for a list without content, here and wherever the media are read.
  const ids = (shown ?? []).flatMap(({ id }) => id ?? []);
  media.propertyFloorplans = [];
  media.excluded = [...(media.excluded ?? []), ...ids];
}

export const withTenure = (listing: ListingDocument, tenureCode: string): ListingDocument => ({
  ...copyOf(listing),
  property: { ...listing.property, tenureCode },
  propertyUnit: { ...listing.propertyUnit, tenureCode },
});
