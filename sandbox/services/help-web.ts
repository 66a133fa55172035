import { pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app) => {
  app.on(
    'GET',
    [...pageAt('/:article'), '/tools/:article/', '/help-centre/:group/:topic/:article/'],
    (c) => {
      const title = (c.req.param('article') ?? '').replaceAll('-', ' ');
      return c.html(webPage('Help', `<p>All about ${title}</p>`));
    },
  );
};
