import { query } from '../checks';
import { titleOf } from '../data/listings';
import { findListing } from '../data/managedListings';
import { portalListingsOf } from '../data/portalListings';
import { pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.on('GET', ['/listing/:id', '/preview/:id'].flatMap(pageAt), (c) => {
    const id = c.req.param('id') ?? '';
    const listing =
      portalListingsOf(world).find((one) => String(one.id) === id) ?? findListing(world, id);
    return c.html(webPage(titleOf(listing), `<p>${listing.address}</p>`));
  });

  app.on('GET', pageAt('/similar-listings'), (c) => {
    const { listingId, propertyId } = query(c, 'listingId', 'propertyId');
    return c.html(webPage('Similar listings', `<p>Like ${listingId}, near ${propertyId}</p>`));
  });

  app.on('GET', pageAt('/property-for-:type'), (c) =>
    c.html(webPage('Property', `<p>Property for ${c.req.param('type')}</p>`)),
  );
  app.on('GET', pageAt('/trendwell/:id?'), (c) => c.html(webPage('Trendwell', '<p>Updates</p>')));
};
