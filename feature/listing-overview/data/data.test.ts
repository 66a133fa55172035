/*
 * Checks how the filters become list and export requests, and how the export, location search and
 * feedback use cases behave when they are run through the container. Answers are set by path on
 * the fake services, and the requests that were made can be read back from the same object. The
 * functions for files and sharing are replaced by spies where a test lets a file be downloaded.
 */
import { AgentScope } from '@core/lifecycle';
import { failure, success } from '@core/result';
import { FakeServices } from '@core/services/testing/FakeServices';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import { lastValueFrom } from 'rxjs';
import { ExportListingsUseCase } from './ExportListingsUseCase';
import { DEFAULT_FILTERS, type ReportFilters } from './reportFilters';
import { toExportListingsRequest, toFetchListingsRequest } from './reportQueries';
import { SearchLocationsUseCase, transformAutocompleteResponse } from './SearchLocationsUseCase';
import { SubmitFeedbackUseCase } from './SubmitFeedbackUseCase';

let services: FakeServices;
// Answers and recorded requests live on this object, so a new one for each test keeps them apart.
beforeEach(() => {
  services = new FakeServices();
});

/**
 * Midnight in UTC, as the filters hold it, which is why the day expected below is 2024-05-03.
 */
const start = new Date('2024-05-03T00:00:00Z');
/**
 * The part that both requests share. The sort comes from DEFAULT_FILTERS, which no row changes in
 * that respect.
 */
const basics = { agentId: '7', sortBy: 'date', sortOrder: 'desc' };

// Each row holds a change to the default filters, then what the list and the export are expected
// to ask beyond the shared part. In the first row the start date must not show up, because the
// timeframe is still the default 30d.
test.each<[Partial<ReportFilters>, list: object, file: object]>([
  [
    { statusCode: 'ALL', customStartDate: start },
    { propertyType: 'ALL', transactionType: 'ALL', dateRange: '30d' },
    { rangeFilter: '30d' },
  ],
  [
    { statusCode: 'PAST', listingType: 'RENT', propertyType: 'COMMERCIAL', timeframe: '7d' },
    {
      propertyType: 'COMMERCIAL',
      transactionType: 'RENT',
      listingStatus: 'COMP,DEL,EXP',
      dateRange: '7d',
    },
    {
      propertyType: 'COMMERCIAL',
      transactionType: 'RENT',
      listingStatus: 'COMP,DEL,EXP',
      rangeFilter: '7d',
    },
  ],
  [
    { timeframe: 'CUSTOM', customStartDate: start },
    {
      propertyType: 'ALL',
      transactionType: 'ALL',
      listingStatus: 'ACT',
      fromDate: '2024-05-03',
    },
    { listingStatus: 'ACT', fromDate: '2024-05-03' },
  ],
])('filtered by %j, the list and its file each ask in their own words', (change, list, file) => {
  const filters = { ...DEFAULT_FILTERS, ...change };

  // toEqual passes over keys that are undefined, so a status left out for ALL or a missing toDate
  // need not be listed in the rows.
  expect(toFetchListingsRequest({ agentId: '7', filters, page: 2, limit: 20 })).toEqual({
    ...basics,
    ...list,
    page: 2,
    limit: 20,
    getCoverImage: true,
  });
  expect(toExportListingsRequest({ agentId: '7', filters })).toEqual({ ...basics, ...file });
});

/**
 * lastValueFrom resolves once the stream completes, so the tests compare the final result only.
 */
const exportReport = () =>
  lastValueFrom(
    services
      .container()
      .get(ExportListingsUseCase)
      .invoke({ agentId: '7', filters: DEFAULT_FILTERS }),
  );

test('the file is handed on, and what the agent does with it is no failure', async () => {
  services.answers['/export'] = () => ({ downloadUrl: 'https://files.example/report' });
  const download = jest.spyOn(files, 'download').mockResolvedValue('file:///report.csv');
  // The rejection plays an agent who closes the share sheet; the export must still end in success.
  const share = jest.spyOn(sharing, 'share').mockRejectedValue(new Error('closed'));

  expect(await exportReport()).toEqual(success());

  // The name carries a changing part, so only its form is checked: digits, T, Z and hyphens, with
  // no colons or further dots before the ending.
  const fileName = expect.stringMatching(/^listing_overview_[\dTZ-]+\.csv$/);
  expect(download).toHaveBeenCalledWith('https://files.example/report', fileName);
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ url: 'file:///report.csv', type: 'text/csv', fileName }),
  );
});

test('the next agent is not shown the report of the one before', async () => {
  services.answers['/export'] = () => ({ downloadUrl: 'https://files.example/report' });
  // mockClear forgets the calls already recorded on this spy; one left from another test would
  // break the check that nothing was shared.
  const share = jest.spyOn(sharing, 'share').mockClear();
  const remove = jest.spyOn(files, 'delete').mockResolvedValue();
  // Emptying the agent scope during the download plays a change of agent while the file is on its
  // way. The file still arrives, so it has to be deleted instead of shared.
  jest.spyOn(files, 'download').mockImplementation(async () => {
    await AgentScope.empty();
    return 'file:///report.csv';
  });

  await exportReport();

  expect(share).not.toHaveBeenCalled();
  expect(remove).toHaveBeenCalledWith('file:///report.csv');
});

test('a report without a file is a failure', async () => {
  services.answers['/export'] = () => ({});

  expect(await exportReport()).toEqual(failure(expect.any(Error)));
});

test('places are found in either form of the reply', async () => {
  // This form wraps the places in data, with a number as the id and a name in place of
  // displayText; the id is expected back as the text '12'.
  services.answers['/autocomplete'] = () => ({ data: [{ objectId: 12, name: 'Orchard' }] });

  const found = await lastValueFrom(
    services.container().get(SearchLocationsUseCase).invoke({ query: 'or', page: 1 }),
  );

  const orchard = { objectId: '12', displayText: 'Orchard', objectType: 'PROPERTY' };
  expect(found).toMatchObject(success([{ ...orchard, displayType: '', meta: {} }]));
  expect(services.queriesTo('/autocomplete')).toEqual([
    { query: 'or', page: 1, limit: 20, objectType: 'DISTRICT,REGION,PROPERTY' },
  ]);
  // The other form is a bare array. A place without an objectId gets '0' there and an empty id.
  expect(transformAutocompleteResponse([{ displayText: 'Bay' }])).toMatchObject([
    { objectId: '0', id: '', displayText: 'Bay' },
  ]);
  // A reply without data gives an empty list, not an error.
  expect(transformAutocompleteResponse({})).toEqual([]);
});

// Each row pairs a rating with the feedback types that should go out. The empty rating expects no
// request, yet the result is success in all three rows.
test.each([
  ['thumbsUp', ['LIKE']],
  ['thumbsDown', ['DISLIKE']],
  ['', []],
])('the rating %j is sent as %j', async (value, sent) => {
  services.answers['/feedback'] = () => ({});

  const result = await lastValueFrom(
    services
      .container()
      .get(SubmitFeedbackUseCase)
      .invoke({ agentId: '7', value, comment: 'Clear' }),
  );

  expect(result).toEqual(success());
  // Compares the whole list of recorded requests, so one sent for the empty rating would fail the
  // test.
  expect(services.requests.map(({ json }) => json)).toEqual(
    sent.map((feedbackType) => ({
      agentId: '7',
      feedbackType,
      product: 'LPI',
      module: 'ALL_LISTINGS_OVERVIEW',
      comment: 'Clear',
      inputData: { marketplace: 'vd' },
    })),
  );
});
