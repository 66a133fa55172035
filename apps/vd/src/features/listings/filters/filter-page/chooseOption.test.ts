import { getFreshFilters } from '@vd/domain/listing/filters/defaultFilters';
import type { ListingFilter } from '@vd/domain/listing/filters/ListingFilter';
import { chooseOption } from './chooseOption';

/** Presses options one after the other, each named by its filter and its place. */
const press = (...presses: [id: string, place: number][]) => {
  const chosen = presses.reduce(
    (filters, [id, place]) =>
      chooseOption(filters, filters.find((filter) => filter.id === id) as ListingFilter, place),
    getFreshFilters({}),
  );
  return Object.fromEntries(chosen.map(({ id, selections }) => [id, selections]));
};

const status = 'listing_status_filter';
const products = 'adproducts_filter';
const reposted = 'repost_filter';
const market = 'market_type_filter';
const homes = 'residential_property_type_filter';

test.each<[Parameters<typeof press>, string, number[]]>([
  [[[status, 1]], status, [1]],
  [
    [
      [status, 1],
      [status, 1],
    ],
    status,
    [1],
  ],
  [
    [
      [products, 2],
      [products, 0],
    ],
    products,
    [2, 0],
  ],
  [
    [
      [products, 2],
      [products, 2],
    ],
    products,
    [-1],
  ],
  [
    [
      [reposted, 0],
      [reposted, 2],
    ],
    reposted,
    [2],
  ],
  [
    [
      [reposted, 0],
      [reposted, 0],
    ],
    reposted,
    [-1],
  ],
  [
    [
      [market, 0],
      [homes, 1],
      [homes, 3],
    ],
    homes,
    [1, 3],
  ],
  // What depends on an option goes with it.
  [
    [
      [market, 0],
      [homes, 1],
      [market, 0],
    ],
    homes,
    [-1],
  ],
  [
    [
      [market, 0],
      [homes, 1],
      [market, 0],
      [market, 0],
    ],
    homes,
    [-1],
  ],
])('the presses %j leave in %s the choice %j', (presses, id, expected) => {
  expect(press(...presses)[id]).toEqual(expected);
});
