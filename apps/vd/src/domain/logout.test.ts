import { inspect } from 'node:util';
import { Newest } from '@core/lifecycle';
import { defaultStore, deviceStorage } from '@platform/storage';
import { AppStore } from '@vd/domain/AppStore';
import { FilterStatus } from '@vd/domain/ratings/reviewStatuses';
import { Progress } from '@vd/domain/requests/Progress';
import { launch, launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { isObservableMap, isObservableSet, toJS } from 'mobx';
import { receiveLead } from '../../../../sandbox/data/leads';
import { listingsOf } from '../../../../sandbox/data/listings';

type Contents = Record<string, string>;

const isData = (value: unknown) =>
  Object(value) !== value ||
  Array.isArray(value) ||
  isObservableMap(value) ||
  isObservableSet(value) ||
  Object.getPrototypeOf(value) === Object.prototype;

/** All stores, those too that are made when somebody asks for them. */
const storesOf = (app: AppStore) => {
  const later = Object.entries(Object.getOwnPropertyDescriptors(AppStore.prototype))
    .filter(([, { get }]) => get)
    .map(([name]) => [name, app[name as keyof AppStore]]);
  return Object.fromEntries([...Object.entries(app), ...later].filter(([name]) => name !== 'made'));
};

/** The data of a store and of all that it refers to, by path. How requests stand is left out. */
function contentsOf(store: object, path = '', seen = new Set<unknown>([store])): Contents {
  const contents: Contents = {};
  for (const [name, value] of Object.entries(store)) {
    const place = `${path}${name}`;
    if (typeof value === 'function' || seen.has(value)) continue;
    if (isData(value)) {
      contents[place] = inspect(toJS(value), { depth: null });
    } else if (![Newest, Progress, Promise].some((Kind) => value instanceof Kind)) {
      Object.assign(contents, contentsOf(value, `${place}.`, seen.add(value)));
    }
  }
  return contents;
}

test('after a logout the stores are as new, and the phone keeps nothing of the agent', async () => {
  const setItem = jest.spyOn(deviceStorage, 'setItem');
  const fresh = contentsOf(storesOf(await launch()));
  const records = defaultStore().getAllKeys();
  const store = await launchWithAgent();
  const session = store.auth.data;
  const { id = 0 } = listingsOf(sandbox.world)[0] ?? {};
  const { leadId } = receiveLead(sandbox.world);
  store.agent.searchText = 'Mei Lin';
  store.searchOptions.searchText = 'Bedok';
  store.agencySearch.autoCompleteSearchText = 'Harbour';
  store.segment.addSegmentRank('a');
  store.listingPerformance.fetchPerformance({ views: 7 });
  store.listingManagementWebview.setListingFilters({ listingId: `${id}` });
  store.dashboard.onDismissWidget('subscription');
  store.netinfo.pendingRetries.set('listings', () => {});
  await Promise.all([
    store.features.fetchFeatures(),
    store.profile.fetchRewards(),
    store.profile.fetchAccountDetails(),
    store.balanceCredit.getAvailableCredit(),
    store.balanceCredit.fetchCreditInfo(),
    store.agentProfile.fetchAgentProfile(),
    store.dashboard.fetchDashboard(),
    store.messages.fetchMessagesCount(),
    store.subscriptions.getSubscripion(),
    store.adProducts.validateAdProduct(id, 'zippon'),
    store.adProductDetails.fetchAdProductDetail(id, 'zippon'),
    store.agent.getAgents({ pageNumber: 1 }),
    store.listings.fetchListing({ fetchNew: true }),
    store.listings.fetchListingRank(id),
    store.leads.fetchLeads(),
    store.leadsDetailService.fetchLeadDetail({ leadId }),
    store.entitlementEngine.fetchEntitlementRules('leadManagement'),
    store.entitlementEngine.fetchAccountManagerInfo(),
    store.accountManager.fetchAccountManagerDetails(),
    store.agentRatingReview.fetchReviewOverview(),
    store.agentRatingReview.fetchReviews(FilterStatus.All),
    store.agency.getchAgencyList(
      () => {},
      () => {},
    ),
  ]);
  expect(sandbox.requests.filter(({ status }) => status !== 200)).toEqual([]);
  const changes = Object.entries(contentsOf(storesOf(store))).filter(
    ([place, content]) => content !== fresh[place],
  );
  expect(changes.length).toBeGreaterThan(40);

  store.clearStore();

  expect(contentsOf(storesOf(store))).toEqual({
    ...fresh,
    'appState.initialRootStackRouteName': "'LoginStack'",
    'dashboard.data': '{}',
    'entitlementEngine.ruleFetches': expect.any(String), // counts the requests
  });
  expect(defaultStore().getAllKeys()).toEqual(records);
  const items = await Promise.all(setItem.mock.calls.map(([key]) => deviceStorage.getItem(key)));
  const traces = ['Mei', 'mei@', '1001', session?.accessToken, session?.refreshToken];
  expect(traces.filter((trace) => items.join().includes(`${trace}`))).toEqual([]);
  expect(items).toContain('{"data":null}');
});
