/*
 * Serves one fixed page with a title and a hint.
 */
import { webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app) => {
  app.get('/maps/', (c) => c.html(webPage('Maps', '<p>Press a place to see its plus code.</p>')));
};
