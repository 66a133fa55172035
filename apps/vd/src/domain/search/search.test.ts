import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';

let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
});

test('agents are found by the text of the search', async () => {
  store.agent.searchText = 'mei';
  await store.agent.getAgents({ pageNumber: 1 });
  expect(store.agent).toMatchObject({
    isNoAgents: false,
    agentData: [{ agentName: 'Mei Lin Tan' }],
  });

  store.agent.searchText = 'nobody';
  await store.agent.getAgents({ pageNumber: 1 });
  expect(store.agent).toMatchObject({ isNoAgents: true, agentData: [] });
});

test('a search whose text was emptied meanwhile shows nothing', async () => {
  store.agent.searchText = 'mei';
  const searching = store.agent.getAgents({ pageNumber: 1 });
  store.agent.clearSearch();
  await searching;

  expect(store.agent.agentData).toEqual([]);
  expect(store.agent.fetchInfo.isLoading).toBe(false);
});

test('that there was nothing for the last text says nothing of the one that is being typed', async () => {
  const { agent, agencySearch, searchOptions } = store;
  const type = (text: string) => {
    agent.searchText = text;
    agencySearch.autoCompleteSearchText = text;
    searchOptions.searchText = text;
  };
  type('nowhere');
  const searches = [
    agent.getAgents({ pageNumber: 1 }),
    agencySearch.fetchAgencyAutoComplete(),
    searchOptions.getSearchSuggestions({ text: 'nowhere' }),
  ];

  type('mei');
  await Promise.all(searches);

  expect(agent.isNoAgents).toBe(false);
  expect(agencySearch.isAgencyAutoCompleteNoResults).toBe(false);
  expect(searchOptions.isNoSuggestions).toBe(false);
});

test('suggestions are asked for by the kind of property', async () => {
  await store.searchOptions.getSearchSuggestions({ text: 'bedok', requestType: 'residential' });
  expect(store.searchOptions.suggestions).not.toEqual([]);
  expect(store.searchOptions.isNoSuggestions).toBe(false);
  expect(sandbox.requests[0]?.line).toMatch(/&query=bedok&objectType=.+&propertyTypeGroup!?/);

  store.searchOptions.searchText = 'nowhere';
  await store.searchOptions.getSearchSuggestions({ text: 'nowhere' });
  expect(store.searchOptions).toMatchObject({ suggestions: [], isNoSuggestions: true });
});

test('agencies are suggested for any text', async () => {
  const suggest = async (text: string) => {
    store.agencySearch.autoCompleteSearchText = text;
    await store.agencySearch.fetchAgencyAutoComplete();
    return store.agencySearch.agencyAutoCompleteData;
  };

  expect(await suggest('harbour & hill')).toEqual([
    {
      agencyId: '31',
      agencyName: 'Harbour & Hill Realty',
      licenceNo: 'L3009999Z',
      searchText: 'harbour & hill',
    },
  ]);
  expect(sandbox.requests[0]?.line).toContain('query=harbour%20%26%20hill&limit=20');

  sandbox.faults.order({ request: '/autocomplete', status: 200, body: [{ objectId: '9' }] });
  expect(await suggest('x')).toMatchObject([{ agencyId: '9', agencyName: '' }]);

  sandbox.faults.order({ request: '/autocomplete', status: 500 });
  expect(await suggest('y')).toHaveLength(1);
  expect(store.agencySearch.isAgencyAutoCompleteNoResults).toBe(true);
});

test('the list of agencies is loaded once, each name one time', async () => {
  const body = [
    { id: 1, name: 'A' },
    { id: 2, name: 'A' },
    { id: 3 },
    { name: 'B' },
    { id: 4, name: 'C' },
  ];
  sandbox.faults.order({ request: 'searchAgency', status: 200, body });
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];

  await store.agency.getchAgencyList(onSuccess, onFailure);
  await store.agency.getchAgencyList(onSuccess, onFailure);

  expect(store.agency.agencies.map(({ id }) => id)).toEqual([1, 4]);
  expect([onSuccess, onFailure].map(({ mock }) => mock.calls.length)).toEqual([2, 0]);
  expect(sandbox.requests).toHaveLength(1);
});

test('a new agency is handed over with its id', async () => {
  const agency = { name: 'New Homes', ceaLicenseNo: 'L1' };
  const created = new Promise((onSuccess, onFailure) => {
    store.agency.createAgency(agency, onSuccess, () => onFailure());
  });

  expect(await created).toEqual({ ...agency, id: 34 });
});
