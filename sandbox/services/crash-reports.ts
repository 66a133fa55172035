import type { Routes } from '../World';

/** What the app reported: errors under `/reports`, the log beside them under `/log`. */
export const routes: Routes = (app) => {
  for (const path of ['/reports', '/log']) {
    const entries: unknown[] = [];

    app.get(path, (c) => c.json(entries));
    app.post(path, async (c) => {
      entries.push(await c.req.json());
      return c.json({});
    });
  }
};
