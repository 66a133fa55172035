import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import type { Listings } from './Listings';

let store: AppStore;
let listings: Listings;

beforeEach(async () => {
  store = await launchWithAgent();
  listings = store.listings;
  await listings.fetchListing({ fetchNew: true });
  await listings.fetchListing();
  sandbox.requests = [];
});

afterEach(() => {
  jest.restoreAllMocks();
  listings.clear();
});

const ids = () => listings.getDataSource(false, false).map(({ id }) => id);
const rankQueries = () => sandbox.requests.filter(({ line }) => line.includes('rank'));

test('ranks are read ten at a time, and a batch that fails leaves the others', async () => {
  const wanted = ids().slice(0, 23);
  sandbox.faults.order({ request: 'listings/rank', status: 500 });

  await listings.fetchListingRankV2(wanted);

  const asked = rankQueries().map(({ line }) => line.match(/listingIds=/g)?.length);
  expect(asked).toEqual([10, 10, 3]);
  expect(Object.keys(listings.listingRankingDataV2.rank)).toEqual(
    wanted.slice(10).map(String).sort(),
  );
  expect([listings.listingRankingDataV2Error, listings.listingRankLoading]).toEqual([false, false]);

  listings.listingRankActionRefresh = true;
  sandbox.faults.order({ request: 'listings/rank', status: 500, times: 2 });
  await listings.refreshAllListingRankV2();
  expect([listings.listingRankingDataV2Error, listings.listingRankActionRefresh]).toEqual([
    true,
    false,
  ]);
});

test('a prediction outlives an answer without the listing, but no failure', async () => {
  const [id = 0] = ids();
  await listings.fetchRankPrediction(id, 'repost');
  const predicted = listings.rankPrediction;
  expect(predicted).toEqual({ rank: expect.any(Number), total: expect.any(Number) });

  sandbox.faults.order({ request: 'listings/rank', status: 200, body: { rank: {} } });
  await listings.fetchRankPrediction(id, 'repost');
  expect(listings.rankPrediction).toEqual(predicted);

  sandbox.faults.order({ request: 'listings/rank', drop: true });
  await listings.fetchRankPrediction(id, 'repost');
  expect(listings.rankPrediction).toBeNull();
});

test('a new rank is asked for until it is there, and never for longer than five minutes', async () => {
  let tick = async () => {};
  jest.spyOn(global, 'setInterval').mockImplementation((poll) => {
    tick = poll as typeof tick;
    return 1 as unknown as ReturnType<typeof setInterval>;
  });
  const [reposted, forgotten] = listings.getDataSource(false, false);
  const postedAgo = async (minutes: number) => {
    for (const listing of [reposted, forgotten]) {
      const posted = listingsOf(sandbox.world).find(({ id }) => id === listing?.id);
      if (posted) posted.postedAt = Date.now() - minutes * 60_000;
      await listings.updateListingAfterRepost(listing?.id ?? 0);
      if (listing) listings.fetchListRankData({ listing });
    }
  };
  const marked = () => Object.keys(listings.currentlyFetchingListingRanks);
  await postedAgo(0);
  store.appState.isLoading = true; // a repost runs

  sandbox.faults.order({ request: 'performance/rank', status: 500 });
  await tick();
  expect([marked().length, store.appState.isLoading]).toEqual([2, true]);

  await tick();
  expect(marked()).toHaveLength(2);

  await postedAgo(2);
  const results = [{ listingId: reposted?.id, updatedAt: new Date().toISOString(), rank: 4 }];
  sandbox.faults.order({ request: 'performance/rank', status: 200, body: { results } });
  await tick();
  expect(marked()).toEqual([`${forgotten?.id}`]);
  expect(listings.getListingById(reposted?.id ?? 0)?.rankingData).toMatchObject({ rank: 4 });

  await postedAgo(6);
  sandbox.faults.order({ request: 'performance/rank', status: 200, body: { results: [] } });
  await tick();
  expect(marked()).toEqual([]);
  await tick();
  expect(listings.listRankFetchInterval).toBeUndefined();
});
