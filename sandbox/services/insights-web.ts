import { signedIn } from '../checks';
import { listingsOf } from '../data/listings';
import { pageAt, webPage } from '../data/webPage';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.on('GET', [...pageAt('/dashboard'), ...pageAt('/v2/dashboard')], (c) => {
    const { agentId, firstName } = c.var.agent.user;
    const own = listingsOf(world).filter((listing) => listing.agentId === agentId);
    return c.html(webPage('Insights', `<p>${firstName}, you have ${own.length} listings.</p>`));
  });
};
