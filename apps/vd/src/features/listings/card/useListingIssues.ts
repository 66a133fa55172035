import { useEffect, useReducer } from 'react';
import type { ListingIssue, ManagedListing } from '../model';

type Lookup = NonNullable<ManagedListing['listingIssues']>;

const none: ListingIssue[] = [];

/** What the lookups have found. A card that comes back into view shows it at once. */
const found = new WeakMap<Lookup, ListingIssue[]>();

/** The open issues of a listing; none until they have been looked up. */
export function useListingIssues({ id, listingIssues: lookup }: ManagedListing) {
  const [, draw] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!lookup || found.has(lookup)) return;
    let isShown = true;
    const show = (issues = none) => {
      found.set(lookup, issues);
      if (isShown && issues.length > 0) draw();
    };
    lookup.then(
      (byId) => show(byId && !Array.isArray(byId) ? byId[id] : none),
      () => show(),
    );
    return () => {
      isShown = false;
    };
  }, [lookup, id]);

  return (lookup && found.get(lookup)) ?? none;
}
