import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PAST_TRANSACTIONS, PAST_TRANSACTIONS_GRAPH } from '@vd/base/navigation/routes';
import { askedFor, openPage, pickProject, sandbox } from '../testing/openInsights';

test('the sales of a project narrow to the chosen rooms, and its rentals to the bedrooms', async () => {
  const { app, data, id } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  data.setSelectedBedBathValues(['2 Bed 1 Bath']);
  await openPage(app, PAST_TRANSACTIONS);
  expect((await screen.findAllByText('689 sqft')).length).toBeGreaterThan(3);
  expect(screen.getByText('2 Bed 1 Bath units')).toBeVisible();
  expect(screen.queryByText('786 sqft')).toBeNull();

  fireEvent.press(screen.getByText('Rented'));
  await waitFor(() => expect(askedFor('RentalTransactionsSG')).toHaveLength(1));
  expect(askedFor('RentalTransactionsSG')[0]).toMatchObject({
    filters: { propertyIdVando: { eq: id }, bedrooms: { eq: '2' } },
    sort: { contractDate: 'desc' },
  });
});

test.each([
  ['3 Bed', '3', '3 Bed units'],
  ['All Studios', '0', 'Studio units'],
])('"%s" alone still means so many bedrooms, and the agent reads it', async (item, bed, text) => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  data.setSelectedBedBathValues([item]);
  data.setProjectInsightsBedBath(bed, '', item);
  await openPage(app, PAST_TRANSACTIONS);
  expect(await screen.findByText(text)).toBeVisible();
  await waitFor(() =>
    expect(askedFor('SalesTransactionsSG')[0]?.filters.bedrooms).toEqual({ eq: bed }),
  );
});

test('without a place nothing is asked for, and a failure can be tried again', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.clearUnitInsightsProjectDetails();
  await openPage(app, PAST_TRANSACTIONS);
  expect(await screen.findByText('Try again')).toBeVisible();
  expect(askedFor('SalesTransactionsSG')).toEqual([]);
});

test('a place without transactions is no failure', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  const body = { data: { salesTransactionsSG: null } };
  sandbox.faults.order({ request: 'SalesTransactionsSG', status: 200, body });
  await openPage(app, PAST_TRANSACTIONS);
  expect(await screen.findByText('No transactions found')).toBeVisible();
});

test('the table stays when its next transactions fail, and they can be asked for again', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  const node = { id: '1', contractDate: '2024-05-02', areaSqft: 4321, transactedPrice: 900_000 };
  const salesTransactionsSG = {
    edges: [{ node }],
    pageInfo: { hasNextPage: true, endCursor: '1' },
  };
  const request = 'SalesTransactionsSG';
  sandbox.faults.order({ request, status: 200, body: { data: { salesTransactionsSG } } });
  sandbox.faults.order({ request, status: 400 });
  await openPage(app, PAST_TRANSACTIONS);
  fireEvent(await screen.findByText('4,321 sqft'), 'endReached');

  const retry = await screen.findByText('Retry');
  expect(screen.getByText('4,321 sqft')).toBeVisible();
  fireEvent.press(retry);
  expect(await screen.findAllByText('689 sqft')).not.toEqual([]);
  expect(screen.getByText('4,321 sqft')).toBeVisible();
  expect(askedFor(request)).toMatchObject([
    { first: 100 },
    { after: '1' },
    { first: 100, after: '1' },
  ]);
});

test('the graph asks for six sizes at most, and shows nothing of a part', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setGraphData([{ monthNames: 'Of another project' }]);
  sandbox.faults.order({ request: 'TransactionAggregationSG', status: 400 });
  await openPage(app, PAST_TRANSACTIONS_GRAPH);
  fireEvent.press(await screen.findByText('Try again'));

  expect(await screen.findByText('1184 sqft')).toBeVisible();
  expect(askedFor('TransactionAggregationSG')).toHaveLength(7);
  expect(data.graphData.length).toBeGreaterThan(40);
  expect(data.pastTransactions).toBeUndefined();
});
