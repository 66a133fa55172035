import type { ListingIssue, ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useState } from 'react';

const none: ListingIssue[] = [];

/** A card that only flies past asks for nothing. In milliseconds. */
const restingTime = 150;

/** What has been found, so that a card which comes back into view shows it at once. */
const found = new WeakMap<ManagedListing, ListingIssue[]>();

/** The open issues of a listing; none until they have been looked up. */
export function useListingIssues(listing: ManagedListing) {
  const { listings } = useStore();
  const { id } = listing;
  const [last, setLast] = useState({ id, issues: none });

  useEffect(() => {
    let isShown = true;
    const lookUp = async () => {
      const byId = await listings.lookUpIssues(listing);
      const issues = (byId && !Array.isArray(byId) && byId[id]) || none;
      if (byId) found.set(listing, issues);
      if (isShown) setLast((shown) => (shown.issues === issues ? shown : { id, issues }));
    };
    const timer = found.has(listing) ? undefined : setTimeout(lookUp, restingTime);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [listings, listing, id]);

  // While a listing that has changed is looked up again, its card does not flicker.
  return found.get(listing) ?? (last.id === id ? last.issues : none);
}
