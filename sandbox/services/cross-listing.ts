import { refuse, signedIn } from '../checks';
import { findListing, findOwnListing } from '../data/managedListings';
import { graphql } from '../graphql';
import type { Routes } from '../World';

/** Carries listings of the main brand over to the second one. */
export const routes: Routes = (app, world) => {
  const crossListed = new Set<number>();
  app.use(signedIn(world));

  app.post(
    '/graphql',
    graphql({
      OrlCrossListing_canListingBeCrossListed: ({ listingId }, c) => {
        const listing = findOwnListing(c, world, Number(listingId));
        const result = world.settings.COUNTRY === 'my' && !crossListed.has(listing.id);
        return { orlCrossListing_canListingBeCrossListed: { result } };
      },
      OrlCrossListing_getORLCreditPrice: () => ({
        orlCrossListing_getORLCreditPrice: { results: { postListing: 1 } },
      }),
      getORLActivationCredit: ({ listingId }) => ({
        orlCrossListing_getORLActivationCredit: {
          results: { postListing: findListing(world, Number(listingId)).type === 'SALE' ? 2 : 1 },
        },
      }),
      syncCrossListing: ({ listingIds }, c) => {
        if (!Array.isArray(listingIds)) throw refuse(400, 'No listings.');
        const results = listingIds.map((id) => {
          const listing = findOwnListing(c, world, id);
          const success = listing.status === 'ACT';
          if (success) crossListed.add(listing.id);
          return { listingId: id, success, errorMessage: success ? null : 'It is not active.' };
        });
        return { orlCrossListing_syncCrossListingFromVD: { results } };
      },
    }),
  );
};
