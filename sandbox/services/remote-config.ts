import type { Routes } from '../World';

/** Texts by key. A test changes single ones: `POST { "app_version_v2": "99.0.0" }`. */
export const routes: Routes = (app) => {
  const values: Record<string, string> = {
    app_version_v2: '"0.1.0"',
    pl_performance_view: 'true',
    listing_rank: 'true',
    listing_rank_cta: 'true',
    ad_products_discount_ticker: 'true',
    sunset_ax_180: 'false',
    notification_opt_in_interval: '7',
  };

  app.get('/values', (c) => c.json(values));
  app.post('/values', async (c) => c.json(Object.assign(values, await c.req.json())));
};
