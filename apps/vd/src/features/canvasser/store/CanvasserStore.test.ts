import { DownloadFailure, files } from '@platform/files';
import { sharing } from '@platform/sharing';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { defaultFilters } from './CanvasserFilterValues';
import { type CanvasserStore, canvasserStoreOf, DownloadAddress } from './CanvasserStore';
import { SortOption } from './sorts';

let app: AppStore;
let canvasser: CanvasserStore;

beforeEach(async () => {
  app = await launchWithAgent();
  canvasser = canvasserStoreOf(app);
});

const bodies = () => sandbox.requests.map(({ body }) => JSON.parse(body || '{}'));

test('homes at a place are found page by page, each once', async () => {
  await canvasser.fetchAutocompleteSuggestions('parkway', 1);
  canvasser.setSelectedLocation(canvasser.autoCompleteData[0] ?? null);
  canvasser.setFilters({ ...defaultFilters, property_type: 'Condo' });
  await canvasser.fetchPropertyResults(1);
  expect(canvasser.filters.location).toBe('Parkway Crest');
  expect(canvasser.rawProperties).toHaveLength(20);
  expect(canvasser.totalCount).toBeGreaterThan(20);

  canvasser.loadMoreResults();
  canvasser.loadMoreResults();
  expect(canvasser.resultsFetchInfo.loadingMore).toBe(true);
  await sandboxIsIdle();

  expect(bodies().slice(1)).toMatchObject([
    { pagination: { page: 1, pageSize: 20 } },
    { pagination: { page: 2, pageSize: 20 } },
  ]);
  const addresses = canvasser.rawProperties.map((row) => row.unstructuredAddress);
  expect(new Set(addresses).size).toBe(canvasser.rawProperties.length);
});

const sandboxIsIdle = async () => {
  while (canvasser.resultsFetchInfo.loadingMore || canvasser.resultsFetchInfo.isLoading) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
};

test('what was asked for before another order, or another text, is dropped', async () => {
  await canvasser.fetchPropertyResults(1);
  sandbox.faults.order({ request: '/getProspects', delay: 200 });
  const further = canvasser.fetchPropertyResults(2);
  canvasser.setSortOption(SortOption.NewestEligibleProspects);
  await canvasser.fetchPropertyResults(1);
  await further;
  const dates = canvasser.rawProperties.map(({ ssdMopDate }) => ssdMopDate);
  expect(dates).toHaveLength(20);
  expect(dates).toEqual([...dates].sort());

  canvasser.setSearchQuery('bed');
  const search = canvasser.fetchAutocompleteSuggestions('bed', 1);
  canvasser.resetSearch();
  await search;
  expect(canvasser).toMatchObject({ autoCompleteData: [], hasSearched: false });
});

test('a list that could not be had is no empty list, and can be asked for again', async () => {
  sandbox.faults.order({ request: '/getProspects', status: 500 });
  await canvasser.fetchPropertyResults(1);
  expect(canvasser).toMatchObject({ rawProperties: [], canLoadMoreResults: false });

  canvasser.resultsFetchInfo.retry?.();
  await sandboxIsIdle();
  expect(canvasser.rawProperties).toHaveLength(20);
});

test.each([
  ['a table', {}, 200, 200, true],
  ['nothing, as no home matches', { valuationFrom: '999999999' }, 200, 200, false],
  ['no list of addresses', {}, 500, 200, false],
  ['no file', {}, 200, 404, false],
])('a download brings %s', async (_, criteria, listStatus, fileStatus, hasFile) => {
  jest.spyOn(files, 'download').mockImplementation(async (_address, name) => {
    if (fileStatus !== 200) throw new DownloadFailure(fileStatus);
    return `file:///${name}`;
  });
  const share = jest.spyOn(sharing, 'share').mockResolvedValue({ isShared: true });
  share.mockClear();
  if (listStatus !== 200) sandbox.faults.order({ request: '/export', status: listStatus });
  canvasser.setFilters({ ...defaultFilters, ...criteria });
  canvasser.setDownloadFormat(DownloadAddress.Excel);
  canvasser.setShowExportAddressModal(true);

  expect(await canvasser.downloadAddresses('Addresses')).toBe(hasFile);

  expect(bodies()).toMatchObject([{ format: 'csv', region: 'sg' }]);
  expect(canvasser).toMatchObject({ showExportAddressModal: false, isDownloading: false });
  expect(share.mock.calls.map(([{ fileName }]) => fileName)).toEqual(
    hasFile ? [expect.stringMatching(/^canvasser_addresses_[\dTZ-]+\.csv$/)] : [],
  );
});

test('homes that the service has not counted are those that it has sent', async () => {
  const body = { data: [{}, {}], pagination: { totalCount: null } };
  sandbox.faults.order({ request: '/getProspects', status: 200, body });
  await canvasser.fetchPropertyResults(1);
  expect(canvasser).toMatchObject({ totalCount: 2, resultsHasMore: false });
});

test('an agent who has logged out leaves nothing behind', async () => {
  canvasser.setFilters({ ...defaultFilters, property_type: 'HDB' });
  const fetch = canvasser.fetchPropertyResults(1);
  app.clearStore();
  await fetch;
  expect(canvasser).toMatchObject({ rawProperties: [], totalCount: 0 });
  expect(canvasser.filters.property_type).toBe('Condo');
});
