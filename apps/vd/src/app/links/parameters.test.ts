/*
 * Checks how the text of a link becomes parameters, and how those become filters for leads and for
 * watchlist notifications. The lead cases run through the real parser as well, so a change in
 * parsing can fail them too.
 */
import { parseUrlParameters } from '@vd/base/links/addresses';
import { mapLeadFilters } from './mapLeadFilters';
import { mapWatchlistNotificationsFilters } from './mapWatchlistNotificationsFilters';

// The last of repeated names wins and empty values are dropped. A second "?" starts another
// parameter, a value ends at a further "=", and a "%" that encodes nothing stays. The last four
// cases hold nothing because the portal's name stands in the query, inside a longer host or before
// an "@", or the scheme is not a web one.
test.each([
  [undefined, undefined],
  ['', undefined],
  ['https://vandelo.example/leads?a=1', { screen: 'leads', a: '1' }],
  ['silvane.example/leads', { screen: 'leads' }],
  ['https://www.vandelo.example/leads/?a=1&a=2&b=&c', { a: '2' }],
  ['https://vandelo.example/leads?next=/a/b?c=x=y', { screen: 'leads', next: '/a/b', c: 'x' }],
  ['https://vandelo.example?name=Mei%20Tan&off=50%', { name: 'Mei Tan', off: '50%' }],
  ['https://other.example/?x=vandelo.example/leads', {}],
  ['https://notvandelo.example/leads', {}],
  ['https://vandelo.example@other.example/leads', {}],
  ['deskora://vandelo.example/leads', {}],
])('%j holds %j', (link, parameters) => {
  expect(parseUrlParameters(link)).toEqual(parameters);
});

// Each row lists only the categories that end up with values. Codes that a category does not know
// fall away, such as sms, while role keeps even X.
test.each([
  [
    'quality=hot,cold,new&status=new,read',
    { 'lead-quality': ['HOT', 'COLD,NEW,OLD'], status: ['NEW,READ'] },
  ],
  ['quality=cold,old', {}],
  ['quality=new', {}],
  ['leadIntent=sell', { leadIntent: ['SELL'] }],
  ['leadIntent=sell,buy', { leadIntent: ['SELL', 'BUY,RENT,OTHER,LET,LEASE'] }],
  ['leadIntent=buy', { leadIntent: ['BUY,RENT,OTHER,LET,LEASE'] }],
  ['status=read', { status: ['NEW'] }],
  [
    'via=whatsapp,sms&type=agent_profile&role=agent,,x',
    { 'interested-via': ['WHATSAPP'], role: ['AGENT', 'X'] },
  ],
])('the link with %s filters leads by %j', (query, filters) => {
  const parameters = parseUrlParameters(`https://vandelo.example/leads?${query}`) ?? {};
  const none = {
    'lead-quality': [],
    'interested-via': [],
    'lead-type': [],
    leadIntent: [],
    role: [],
    status: [],
  };

  // The defaults are spread first, so their keys fix the order; it must match the order of the
  // table in mapLeadFilters, since toEqual compares arrays place by place.
  expect(mapLeadFilters(parameters)).toEqual(
    Object.entries({ ...none, ...filters }).map(([category, values]) => ({ [category]: values })),
  );
});

// Types are compared as written, so LISTING_ADDITION in capitals is dropped like foo.
test('a link filters the notifications of a watchlist', () => {
  expect(mapWatchlistNotificationsFilters({ type: 'all,LISTING_ADDITION,,foo' })).toEqual({
    type: ['all'],
  });
  expect(mapWatchlistNotificationsFilters({})).toEqual({ type: [] });
});
