import { titleOf } from '../data/listings';
import { findListing } from '../data/managedListings';
import { pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.on('GET', pageAt('/listing/:id'), (c) => {
    const listing = findListing(world, c.req.param('id') ?? '');
    return c.html(webPage(titleOf(listing), `<p>${listing.address}</p>`));
  });
};
