import type { Routes } from '../World';

/** What the app tracked, in order: `GET /analytics/events`. */
export const routes: Routes = (app) => {
  const events: unknown[] = [];

  app.get('/events', (c) => c.json(events));
  app.post('/events', async (c) => {
    events.push(await c.req.json());
    return c.json({});
  });
};
