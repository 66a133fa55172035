/*
 * Tells how complete and how good listings are, and lets an agent read and change the price of
 * one. The issues and the eligibility are worked out on each request from media, management and
 * review data, while the criteria and rules are fixed answers. A new price is written onto the
 * listing object itself, so later requests start from it.
 */
import type { Context } from 'hono';
import { json, query, signedIn } from '../checks';
import { listingReferencesOf } from '../data/listingReferences';
import type { Listing } from '../data/listings';
import { findListing, findOwnListing, managementOf } from '../data/managedListings';
import { mediaOf } from '../data/media';
import { reviewsOf } from '../data/verifiedListings';
import type { Env, Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  // Missing fields are not looked up in the listing: a draft counts as lacking them when its id is
  // even, so draft 1002 has this issue and draft 1003 does not. A quality score of exactly 60 is
  // not low.
  const issuesOf = (listing: Listing) => {
    const issues = {
      missing_cover_photo: mediaOf(world).of(listing.id, 'UPHO').length === 0,
      missing_required_fields: listing.status === 'DRAFT' && listing.id % 2 === 0,
      low_quality_score: managementOf(world)(listing).qualityScore < 60,
    };
    return Object.entries(issues).flatMap(([code, isOpen]) => (isOpen ? { code } : []));
  };

  /** What makes a listing good, and how much each of it counts. */
  app.get('/v1/reference/listing/quality-score-criteria', (c) => {
    query(c, 'region');
    const unit = [
      { id: '3_user_photos', score: 20, step: 'media' },
      { id: 'min_psu', score: 20, step: 'detail' },
      { id: 'location', score: 15, step: 'location' },
      { id: 'description', score: 5, step: 'detail' },
      { id: 'videos_or_virtual_tours', score: 5, step: 'media' },
      { id: 'unit_features', score: 5, step: 'detail' },
      { id: 'floorplans', score: 5, step: 'media', field: 'floorplans' },
    ];
    return c.json({ unit });
  });

  app.get('/v1/listings/issues', (c) => {
    query(c, 'region', 'agentId', 'listingIds');
    // The ids come as a repeated parameter. Listings without an open issue drop out, so an id that
    // is absent from the answer has none.
    const found = (c.req.queries('listingIds') ?? [])
      .map((id) => [id, issuesOf(findListing(world, id))] as const)
      .filter(([, issues]) => issues.length > 0);
    // With issues the answer is an object keyed by listing id, without any it is an empty list, so
    // a caller has to accept both shapes.
    return c.json(found.length > 0 ? Object.fromEntries(found) : []);
  });

  app.get('/v1/listings/verification/eligibility/:id', (c) => {
    query(c, 'region', 'agentId');
    const { missing = [] } = reviewsOf(world).get(findListing(world, c.req.param('id')));
    const missingCriteria = missing.map((code) => ({ code }));
    return c.json({ isEligible: missingCriteria.length === 0, missingCriteria });
  });

  app.get('/v1/listings/rules', (c) => {
    query(c, 'region', 'agentId');
    return c.json({ rules: [{ field: 'price', required: true }] });
  });

  // What the newer way to create listings begins with.
  app.get('/v3/reference/listing', (c) =>
    c.json(listingReferencesOf(world, query(c, 'region', 'locale').locale)),
  );
  app.get('/v3/listings/rules', (c) => {
    query(c, 'region', 'role');
    return c.json({ price: { required: true } });
  });

  const ownListing = (c: Context<Env>) => {
    query(c, 'region', 'agentId');
    return findOwnListing(c, world, c.req.param('id') ?? '');
  };

  // Hono takes the first matching route, so this one stands after the fixed paths such as
  // /v1/listings/issues, which :id would match too.
  app.get('/v1/listings/:id', (c) => {
    const { id, price } = ownListing(c);
    return c.json({ id, price: { value: price, currency: 'SGD' } });
  });

  app.put('/v1/listings/:id', async (c) => {
    const listing = ownListing(c);
    const { price } = await json<{ price: { value: number } }>(c, 'price');
    // A price may fall to half of the present one at most: from 1,001 the lowest is 501, as 500.5
    // is rounded up. The next change is measured against the price kept here.
    const lowest = Math.round(listing.price / 2);
    if (price.value < lowest) {
      const errors = { price: [`The price must be at least ${lowest.toLocaleString('en')}.`] };
      return c.json({ errors }, 422);
    }
    listing.price = price.value;
    return c.json({ id: listing.id, price });
  });
};
