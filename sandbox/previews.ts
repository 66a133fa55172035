import { refuse, requireOwn, signedIn } from './checks';
import { priceText, titleOf, typeText } from './data/listings';
import { findListing } from './data/managedListings';
import { mediaOf, mediaUrl } from './data/media';
import { pageAt, webPage } from './data/webPage';
import type { Routes } from './World';

const paths = [
  '/listing/:id/preview',
  '/property-listing/:id/preview',
  '/listing-preview/:id',
  '/preview/listing/:id',
];

/**
 * Listings as the portals will show them to buyers. The app takes nothing but the host of a portal
 * for them, so they lie beside the services.
 */
export const routes: Routes = (app, world) => {
  app.on('GET', paths.flatMap(pageAt), signedIn(world), (c) => {
    const listing = findListing(world, c.req.param('id') ?? '');
    requireOwn(c, listing.agentId);
    if (c.req.header('mobileapp') !== 'true') throw refuse(403, 'Previews are for the app.');
    const portal = c.req.path.startsWith('/preview') ? 'Orlenta' : 'Vandelo';
    const photos = mediaOf(world)
      .of(listing.id, 'UPHO')
      .map((photo) => `<img src="${mediaUrl(c, photo, 'original')}" width="100%">`);
    const facts = `<p>${typeText(listing)}, ${priceText(world, listing)}<br>${listing.address}</p>`;
    return c.html(webPage(`${titleOf(listing)} on ${portal}`, facts + photos.join('')));
  });
};
