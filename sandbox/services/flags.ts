import type { Routes } from '../World';

/** The flags of the app as such. A test puts others in their place: `POST { "flag": true }`. */
export const routes: Routes = (app) => {
  let flags: Record<string, boolean> = {};

  app.get('/flags', (c) => c.json(flags));
  app.post('/flags', async (c) => {
    flags = await c.req.json();
    return c.json(flags);
  });
};
