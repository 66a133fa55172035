import { trendwellAddress } from './Trendwell';

const base = 'https://site.example/pro/trendwell';

test.each([
  ['deskora://app/pro/trendwell/watchlist/3?page=2', '/watchlist/3?page=2&time='],
  ['deskora://app/pro/trendwell?login?client_id=7', ''], // as if the login had ended
  ['deskora://app/pro/trendwell?expiry', ''], // as if the subscription had
  ['', ''],
])('the link %j opens %j of the watchlists', (link, page) => {
  expect(trendwellAddress(base, link).replace(/\d+$/, '')).toBe(base + page);
});
