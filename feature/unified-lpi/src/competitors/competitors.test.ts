import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { listingIdAtom } from '../state';
import { formatPriceRangeLabel } from './labels';
import { resolvedCompetingListingsAtom } from './resolvedCompetingListingsAtom';

test.each([
  [950, 950, 'S$ 950'],
  [595_000, 595_000, 'S$ 595K'],
  [999_500, 2_250_000, 'S$ 1000K - 2.25M'],
  [1_500_000, 2_000_000, 'S$ 1.5M - 2M'],
])('from %d to %d is written %s', (min, max, expected) => {
  expect(formatPriceRangeLabel(min, max)).toBe(expected);
});

async function competitorsOf(listing: object) {
  const services = new FakeServices();
  services.answers['/v5/listings/9'] = () => listing;
  const store = createStore();
  setUpContainer(store, services.container());
  store.set(listingIdAtom, '9');
  store.sub(resolvedCompetingListingsAtom, () => {});
  expect(store.get(resolvedCompetingListingsAtom)).toBeNull();
  await waitFor(() => expect(services.requests).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve));
  return store.get(resolvedCompetingListingsAtom);
}

test('the blocks stand around the listing, its own first', async () => {
  const data = await competitorsOf({ location: { point: { lat: 0, lon: 103.8 } } });

  expect(data).toMatchObject({ totalCount: 46, radiusLabel: 'within 1 km' });
  expect(data?.markers.map(({ category }) => category)).toEqual([
    'ownBlock',
    ...Array(7).fill('nearby'),
  ]);
  const [own, first] = data?.markers ?? [];
  expect(own).toMatchObject({ id: '', position: { latitude: 0, longitude: 103.8 } });
  expect(own?.listings).toHaveLength(9);
  expect(first).toMatchObject({
    priceRangeLabel: 'S$ 595K - 625K',
    listings: [{ id: '900000101', price: 'S$ 660,000', sizeLabel: '649 sqft' }, {}, {}],
  });
});

test('a listing without a place on the map has none', async () => {
  expect(await competitorsOf({ location: { point: { lat: 1.3 } } })).toBeNull();
});
