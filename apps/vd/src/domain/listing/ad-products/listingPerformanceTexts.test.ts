import { Config } from '@core/env';
import type { AdProduct } from './AdProduct';
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation,
} from './listingPerformanceTexts';

const repost: AdProduct = { productType: 'repost' };
const boost: AdProduct = { productType: 'boost-v2', isActive: true };
const formatMessage = ({ id }: { id: string }, values = {}) =>
  [id, ...Object.values(values)].join(' ');

test.each([
  ['sg', 'repost', 2, 'repost', 'btn.repost 2 listings.credits_plural'],
  ['th', 'repost', 2, 'paid_repost', 'btn.paid_repost 2 listings.credits_plural'],
  ['th', 'repost', 0, 'repost', 'btn.repost 0 listings.credits_plural'],
  ['sg', 'boost', 0, undefined, undefined],
  // At the price of today, for which the next screen books it.
  ['sg', 'ranked-lumeno', 9, 'ranked_lumeon', 'btn.ranked_lumeno 9 listings.credits_plural'],
] as const)(
  'in %s the advice %s at %i credits reads %s',
  (country, suggestion, charge, text, button) => {
    jest.replaceProperty(Config, 'COUNTRY', country);
    const charges = { repost: charge, lumeno: 15, lumeno_discount: charge };
    const written = [getListingPerformanceRecomendation, getListingPerformanceCTA].map((write) =>
      write(suggestion, charges, [repost, boost], formatMessage),
    );

    expect(written).toEqual(
      [text, button].map((key) => (key ? `performance.recommendation.${key}` : '')),
    );
  },
);
