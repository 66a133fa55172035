import { query, signedIn } from '../checks';
import type { Listing } from '../data/listings';
import { findListing, managementOf } from '../data/managedListings';
import { mediaOf } from '../data/media';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  const issuesOf = (listing: Listing) => {
    const issues = {
      missing_cover_photo: mediaOf(world).of(listing.id, 'UPHO').length === 0,
      missing_required_fields: listing.status === 'DRAFT' && listing.id % 2 === 0,
      low_quality_score: managementOf(world)(listing).qualityScore < 60,
    };
    return Object.entries(issues).flatMap(([code, isOpen]) => (isOpen ? { code } : []));
  };

  app.get('/v1/listings/issues', (c) => {
    query(c, 'region', 'agentId', 'listingIds');
    const found = (c.req.queries('listingIds') ?? [])
      .map((id) => [id, issuesOf(findListing(world, id))] as const)
      .filter(([, issues]) => issues.length > 0);
    return c.json(found.length > 0 ? Object.fromEntries(found) : []);
  });

  app.get('/v1/listings/verification/eligibility/:id', (c) => {
    query(c, 'region', 'agentId');
    const missingCriteria = issuesOf(findListing(world, c.req.param('id')));
    return c.json({ isEligible: missingCriteria.length === 0, missingCriteria });
  });
};
