import { signedIn } from '../checks';
import { listingManagementPage } from '../data/listingManagementPage';
import { receiptsPage } from '../data/receipts';
import { messageButton, pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.on('GET', pageAt('/billing/receipts'), (c) => c.html(receiptsPage(world)));

  app.on('GET', [...pageAt('/reports/:credits'), '/embedded/v2/reports/:credits'], (c) => {
    const credits = messageButton('Totavo credits', {
      action: 'consumptionReports',
      creditType: 'totavo-credit',
    });
    return c.html(webPage('Credit report', `<p>Use of ${c.req.param('credits')}</p>${credits}`));
  });

  app.on('GET', pageAt('/upgrade'), (c) =>
    c.html(webPage('Upgrade', '<p>Your account manager will call you about your new package.</p>')),
  );

  app.on('GET', pageAt('/convert-ad-credits'), (c) =>
    c.html(webPage('Convert credits', messageButton('Done', { action: 'navigateBack' }))),
  );

  app.on('GET', pageAt('/profile'), (c) => {
    const source = 'agent-profile-v3';
    const data = { title: 'My profile', url: `${world.settings.ORIGINS['portal-web']}/agent/1001` };
    const share = messageButton('Share', { source, action: 'share', data });
    return c.html(
      webPage('Your profile', `${share} ${messageButton('Close', { source, action: 'exit' })}`),
    );
  });

  app.on('GET', pageAt('/account'), (c) =>
    c.html(webPage('Your account', '<p>Verify your identity and your licence here.</p>')),
  );

  const close = messageButton('Close', { exited: true });
  app.on('GET', pageAt('/listings'), (c) => c.html(webPage('Your listings', close)));
  app.on('GET', pageAt('/listings/:id'), (c) =>
    c.html(webPage('Your listing', `<p>Listing ${Number(c.req.param('id'))}</p>${close}`)),
  );

  app.on('GET', pageAt('/listing-management'), signedIn(world), (c) =>
    c.html(listingManagementPage(world, c.var.agent)),
  );
};
