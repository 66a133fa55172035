import { query } from '../checks';
import type { Routes } from '../World';

/** No outage, unless a test orders one. */
export const routes: Routes = (app) => {
  app.get('/outagecomm', (c) => {
    query(c, 'region');
    return c.body(null, 204);
  });
};
