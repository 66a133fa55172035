import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { fillLeads, receiveLead } from '../../../../../../sandbox/data/leads';
import type { LeadsService } from './LeadsService';

let store: AppStore;
let leads: LeadsService;

beforeEach(async () => {
  store = await launchWithAgent();
  leads = store.leads;
});

const request = '/autocomplete';
const isAsked = async () => {
  while (!sandbox.requests.some(({ line }) => line.includes(request))) {
    await new Promise(setImmediate);
  }
};

async function search(text: string, tabIndex = 0) {
  leads.searchText = text;
  await leads.changeSearchTabIndex(tabIndex);
}

test.each([
  ['Hana Tan', 1],
  ['nobody at all', 0],
])('for "%s", typed among the listings, tab %i is shown', async (text, tabIndex) => {
  receiveLead(sandbox.world, { consumerName: 'Hana Tan' });
  leads.searchText = text;

  await leads.search({ page: 1, isAnywhere: true });

  expect([leads.searchOptions.tabIndex, leads.searchData.length]).toEqual([tabIndex, tabIndex]);
});

test('enquirers without an e-mail are found on every page', async () => {
  fillLeads(sandbox.world, 600);
  await search('a', 1);

  while (leads.searchPaggination.hasNextPage) await leads.loadMoreSearchItems();

  expect(leads.searchData).toHaveLength(leads.searchPaggination.totalItems);
  expect(leads.searchData.filter((one) => !one.consumerEmail).length).toBeGreaterThan(20);
  expect(leads.isSearchFetchMore).toBe(false);
});

test.each<[string, () => unknown, string]>([
  ['another text', () => search('bedok'), 'Bedok'],
  ['enquirers', () => leads.changeSearchTabIndex(1), 'undefined'],
  ['nothing', () => leads.clearSearch(), ''],
])('an answer that comes after the agent has turned to %s shows nothing', async (...row) => {
  const [, turn, expected] = row;
  sandbox.faults.order({ request, hold: true });
  const first = search('a');
  await isAsked();

  await turn();
  sandbox.faults.release();
  await first;

  expect(leads.searchData.every((one) => `${one.localizedTitle}`.includes(expected))).toBe(true);
  expect([leads.searchData.length > 0, leads.searchFetchInfo.loading]).toEqual([
    expected !== '',
    false,
  ]);
});

test('an answer to the last word says nothing of the one that is being typed', async () => {
  await search('a');
  const found = leads.searchData;
  leads.changeSearchText('nobody');
  const searching = leads.search({ page: 1 });

  leads.changeSearchText('bedok');
  await searching;

  expect([leads.searchData, leads.searchFetchInfo.loaded]).toEqual([found, false]);
});

test('a further page that fails leaves the others, and can be asked for again', async () => {
  fillLeads(sandbox.world, 600);
  await search('a', 1);
  const found = leads.searchData;
  sandbox.faults.order({ request, status: 500 });

  await leads.loadMoreSearchItems();
  expect([leads.searchData, leads.isSearchFetchMore]).toEqual([found, false]);
  expect(leads.searchFetchInfo.error).toBeTruthy();
  await leads.loadMoreSearchItems();
  expect(leads.searchData).toHaveLength(40);

  sandbox.faults.order({ request, status: 500 });
  await leads.search({ page: 1 });
  expect(leads.searchData).toEqual([]);
  expect(leads.searchPaggination.hasNextPage).toBe(false);
});

test.each([
  [0, 'selectedListing'],
  [1, 'selectedEnquirer'],
] as const)('a suggestion of tab %i narrows the list', async (tabIndex, selection) => {
  await leads.setQuickFilters('lead-quality', ['HOT']);
  await search('ta', tabIndex);
  const [found = {}] = leads.searchData;
  const suggestion = { ...found, whatsappUsername: found.whatsappUsername ?? '' };

  await leads.selectedSearchSuggestion(suggestion);

  const { selectedTitle, count } = leads.searchOptions;
  expect(leads.searchOptions[selection]).toBe(suggestion);
  expect([leads.searchText, leads.totalFilterCount]).toEqual([selectedTitle, 0]);
  const shown = leads.data.flatMap(({ data }) => data);
  expect([shown.length, count > 0]).toEqual([count, true]);
  expect(
    shown.every(({ listingId, consumerName }) =>
      tabIndex === 0 ? listingId === suggestion.listingId : consumerName === selectedTitle,
    ),
  ).toBe(true);

  leads.clearSearch();
  expect(leads.searchOptions).toMatchObject({ tabIndex, selectedTitle: '', [selection]: null });
});

test('a listing without a title is named by its id', async () => {
  await leads.selectedSearchSuggestion({ listingId: 7, localizedTitle: '' });

  expect(leads.searchOptions.selectedTitle).toBe('7');
});

test.each([
  ['the listing', true],
  ['its id when the leads did not come', false],
])('the leads of a listing are headed by %s', async (_, isAnswered) => {
  await leads.fetchLeads();
  const lead = leads.data.flatMap(({ data }) => data).find(({ listingId }) => listingId);
  if (!isAnswered) sandbox.faults.order({ request: '/leads\\?', status: 404 });

  await leads.getListingLeads(lead?.listingId ?? 0);

  const title = isAnswered ? lead?.listingDetails?.localizedTitle : `${lead?.listingId}`;
  expect([leads.searchText, leads.searchOptions.selectedTitle]).toEqual([title, title]);
});
