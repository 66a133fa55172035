import { links } from '@platform/links';
import { getIsBroadSearchCriteria } from './getIsBroadSearchCriteria';
import { openSRP } from './openSRP';
import { validateWatchlistName } from './validateWatchlistName';

test.each([
  ['', true, 'trendwell.watchlist_no_name_error'],
  [`${'a'.repeat(50)};`, false, 'trendwell.watchlist_name_length_error'],
  ['one;two', false, 'trendwell.watchlist_name_unsupported_chars_error'],
  ['Garden', true, 'trendwell.watchlist_duplicate_name_error'],
  ['a'.repeat(50), false, undefined],
])('the name %j, taken: %s, gets the answer %s', (name, isTaken, message) => {
  expect(validateWatchlistName(name, ({ id }) => id, isTaken)).toBe(message);
});

test('criteria are broad from 301 listings on', () => {
  expect([undefined, 300, 301].map((count) => getIsBroadSearchCriteria(count))).toEqual([
    false,
    false,
    true,
  ]);
});

test.each([
  [
    { listing_type: 'rent', baths: ['3', '4', '5'], _freetextDisplay: 'A & B', keyword: undefined },
    '/property-for-rent?listing_type=rent&baths%5B%5D=3&baths%5B%5D=4&_freetextDisplay=A%20%26%20B&minbath=5',
  ],
  [{ baths: ['5'], withFloorplans: 1 }, '/property-for-sale?withFloorplans=1&minbath=5'],
])('the results page of %j', async (params, expected) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  await openSRP('en', params);
  expect(open.mock.lastCall?.[0].endsWith(expected)).toBe(true);
});
