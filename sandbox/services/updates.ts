import type { Routes } from '../World';

/** No update, until a test publishes one: `POST { "id": "any text" }`. */
export const routes: Routes = (app) => {
  let newest: { id: string | null } = { id: null };

  app.get('/newest', (c) => c.json(newest));
  app.post('/newest', async (c) => {
    newest = await c.req.json();
    return c.json(newest);
  });
};
