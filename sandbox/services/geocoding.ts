import { query } from '../checks';
import { listingsOf } from '../data/listings';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  const market = world.settings.COUNTRY;
  const form = market === 'sg' ? /^\d{6}$/ : /^\d{5}$/;

  /** Every code of the country's form has a place, but for those that begin with 00. */
  app.get('/geocode', (c) => {
    const { components } = query(c, 'components');
    const [country, postalCode = ''] = components
      .split('|')
      .map((part) => part.slice(part.indexOf(':') + 1));
    const isFound =
      country === market.toUpperCase() && form.test(postalCode) && !postalCode.startsWith('00');
    if (!isFound) return c.json({ status: 'ZERO_RESULTS', results: [] });

    const listings = listingsOf(world);
    const near = listings.find((one) => one.postalCode === postalCode) ?? listings[0];
    const location = { lat: near?.lat, lng: near?.lon };
    return c.json({ status: 'OK', results: [{ geometry: { location } }] });
  });
};
