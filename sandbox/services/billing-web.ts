import { creditsOf } from '../data/credits';
import { receiptsPage } from '../data/receipts';
import { backButton, messageButton, pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.on('GET', pageAt('/v2/billing/receipts'), (c) => c.html(receiptsPage(world)));

  app.on('GET', pageAt('/v2/billing/summary'), (c) => {
    const convert = messageButton('Convert credits', { action: 'creditConversion' });
    return c.html(
      webPage('Credits', `<p>${creditsOf(world).ad} ad credits</p>${convert} ${backButton}`),
    );
  });

  app.on('GET', [...pageAt('/reports/:credits'), ...pageAt('/v2/reports/:credits')], (c) =>
    c.html(webPage('Credit report', `<p>Use of ${c.req.param('credits')}</p>${backButton}`)),
  );
};
