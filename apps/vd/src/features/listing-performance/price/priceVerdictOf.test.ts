import { priceVerdictOf } from './priceVerdictOf';

test.each([
  [900, -5, 'well_priced'],
  [1000, -5, 'well_priced'],
  [1000, 0, 'no_insights'],
  [700, -5, 'no_insights'],
  [1200, 3, 'outperforming'],
  [1200, 0, 'outperforming'],
  [1200, -3, 'underperforming'],
  [1200, Number.NaN, 'no_insights'],
])(
  'among prices from 800 to 1000, one of %i that does %i%% better is %s',
  (price, performance, verdict) => {
    expect(priceVerdictOf({ price, performance, minPrice: 800, maxPrice: 1000 })).toBe(verdict);
  },
);
