import { Config } from '@core/env';
import { waitFor } from '@testing-library/react-native';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { ManagedListing } from '../ManagedListing';

let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
});

const temporary: ManagedListing = { id: 5, property: { id: null }, location: { postalCode: '' } };
const postalCode = { code: 'missing_postal_code_field' };
const photo = { code: 'missing_cover_photo' };

test.each<[string, 'sg' | 'my', ManagedListing, unknown, unknown]>([
  ['a temporary listing', 'sg', temporary, [], { 5: [postalCode] }],
  ['one with issues', 'sg', temporary, { 5: [photo], 6: 'x' }, { 5: [postalCode, photo] }],
  ['one elsewhere', 'my', temporary, { 5: [photo] }, { 5: [photo] }],
  ['one of a known project', 'sg', { ...temporary, property: { id: 8 } }, [], []],
])('the issues of %s in %s', async (_, country, listing, body, issues) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  sandbox.faults.order({ request: 'listings/issues', status: 200, body });

  expect(await store.listings.fetchListingIssues(listing.id, listing)).toEqual(issues);
});

test('a listing is looked up once, when its card shows', async () => {
  await store.listings.fetchListing({ fetchNew: true });
  const lookups = () => sandbox.requests.filter(({ line }) => line.includes('/issues')).length;
  expect(lookups()).toBe(0);

  const [listing = { id: 0 }] = store.listings.getDataSource(false, false);
  await Promise.all([1, 2].map(() => store.listings.lookUpIssues(listing)));
  // So are those beside it, which the agent sees next, each with its own.
  const all = await Promise.all(
    store.listings.getDataSource(false, false).map((one) => store.listings.lookUpIssues(one)),
  );

  expect(lookups()).toBe(1);
  expect(all.some((issues) => Object.keys(issues ?? {}).length > 0)).toBe(true);
  for (const issues of all) expect(Object.keys(issues ?? {}).length).toBeLessThan(2);

  // A new rank or price does not make anybody ask again.
  const updated = store.listings.updateListing(listing, false, { charges: {} });
  await store.listings.lookUpIssues(updated);
  expect(lookups()).toBe(1);
});

test('issues that cannot be read are none, and break no card', async () => {
  sandbox.faults.order({ request: 'listings/issues', status: 500, times: 2 });
  await store.listings.fetchListing({ fetchNew: true });

  const [listing = { id: 0 }] = store.listings.getDataSource(false, false);

  expect(await store.listings.lookUpIssues(listing)).toBeUndefined();
  expect(await store.listings.fetchListingIssue({ id: 5 })).toEqual([]);
});

test('the listings in question are counted, and none when the count fails', async () => {
  await store.listingIssues.fetchAndUpdateListingIssues();
  const { count } = store.listingIssues;
  expect(count).toBeGreaterThan(0);

  store.listingIssues.applyListingIssuesFilter('NLA');
  await store.listings.fetchListing({ fetchNew: true });
  expect(store.listings.dataTotal).toBe(count);

  const [{ id = 0 } = {}] = store.listings.getDataSource(false, false);
  await store.listings.updateAvailabilityStatus(id, 'available');
  await waitFor(() => expect(store.listingIssues.count).toBe(count - 1));

  sandbox.faults.order({ request: 'listing/prompts', drop: true });
  await store.listingIssues.fetchAndUpdateListingIssues();
  expect(store.listingIssues.count).toBe(0);

  await store.listingIssues.fetchAndUpdateListingIssues();
  expect(store.listingIssues.count).toBe(count - 1);
  await store.listings.deactivateListing({ listing: store.listings.getDataSource(false, false) });
  await waitFor(() => expect(store.listingIssues.count).toBe(0));
});

test('whether a listing can be verified is asked for agents alone', async () => {
  const { listings } = store;
  await listings.fetchListing({ fetchNew: true });
  const { id = 0 } = listings.data[0] ?? {};
  expect(await listings.getListingVerificationEligibility(id)).toMatchObject({
    missingCriteria: expect.any(Array),
  });

  store.clearStore();
  sandbox.requests = [];
  expect(await listings.getListingVerificationEligibility(id)).toBeNull();
  expect(sandbox.requests).toEqual([]);
});
