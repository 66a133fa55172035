import { withoutNulls } from '@core/http/withoutNulls';
import type { ManagedListing } from './ManagedListing';

/**
 * A listing as the stores hold it, whichever service has served it: without its empty fields, and known by a
 * number. Only of its project, null tells something.
 */
export function readListing(served: ManagedListing): ManagedListing {
  const listing = { ...withoutNulls(served), id: Number(served.id) };
  return served.property?.id === null
    ? { ...listing, property: { ...listing.property, id: null } }
    : listing;
}
