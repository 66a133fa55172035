import { withoutNulls } from '@core/http/withoutNulls';
import type { ManagedListing } from './ManagedListing';

/** A listing as it was served, without its empty fields. Only of its project, null tells something. */
export function readListing(served: ManagedListing): ManagedListing {
  const listing = withoutNulls(served);
  return served.property?.id === null
    ? { ...listing, property: { ...listing.property, id: null } }
    : listing;
}
