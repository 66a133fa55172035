import { priceText, titleOf, typeText } from '../data/listings';
import { findListing } from '../data/managedListings';
import { agentPages } from '../data/orlenta/pages';
import { webPage } from '../data/webPage';
import type { Routes } from '../World';

/** Listings as buyers see them, and as they will once they are online. */
export const routes: Routes = (app, world) => {
  agentPages(app, world);

  app.on('GET', ['/listing/:id', '/listing-preview/:id'], (c) => {
    const listing = findListing(world, c.req.param('id') ?? '');
    const facts = `${typeText(listing)}, ${priceText(world, listing)}<br>${listing.address}`;
    return c.html(webPage(titleOf(listing), `<p>${facts}</p>`));
  });

  app.get('/user-guide/', (c) => c.html(webPage('User guide', '<p>How to work with the app</p>')));

  app.get('/pro/leads', (c) => c.html(webPage('Leads', '<p>Your leads on the web</p>')));

  app.get('/help-centre/:article/', (c) =>
    c.html(webPage('Help', '<p>How credits are converted</p>')),
  );

  app.get('/pro/dashboard/announcements/:id', (c) =>
    c.html(webPage('Announcement', `<p>Number ${Number(c.req.param('id'))}</p>`)),
  );
};
