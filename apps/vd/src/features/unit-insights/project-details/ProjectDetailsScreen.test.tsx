/*
 * Opens the project page against a sandbox and checks it from outside, by what is on the screen,
 * what was requested and what the store holds. The first test follows a change of homes and of
 * intent through to the requests. The others order faults or special answers and check the
 * fallback names, the messages and the retries.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PROJECT_DETAILS } from '@vd/base/navigation/routes';
import { askedFor, openPage, pickProject, sandbox } from '../testing/openInsights';

/**
 * A test that needs the first load to fail or to answer differently orders that before calling
 * this.
 */
async function openProject() {
  const { app, data, id } = await pickProject('Parkway Crest');
  data.setInsightType('project');
  await openPage(app, PROJECT_DETAILS);
  return { app, data, id };
}

/** What lies in a sheet comes last. */
async function press(role: 'button' | 'radio' | 'checkbox', name: string) {
  const last = (await screen.findAllByRole(role, { name })).at(-1);
  // findAllByRole has already failed if nothing matched; the check only satisfies the type of
  // at(-1).
  if (last) fireEvent.press(last);
}

test('the page is about the chosen homes, sold or rented', async () => {
  const { data, id } = await openProject();
  expect(await screen.findByText('1,184 sqft')).toBeVisible();
  // The whole list is compared, so this also proves that homes were settled before the sections
  // asked: an earlier request without bedrooms would appear as a further entry.
  await waitFor(() =>
    expect(askedFor('TransactionAggregationSG').map(({ filters }) => filters.bedrooms)).toEqual([
      { eq: '1' },
    ]),
  );
  await press('button', 'Unit type: All 1-Bed');
  await press('checkbox', 'All 3-Beds');
  // A function, because waitFor must look up the latest request anew on each try.
  const aggregated = () => askedFor('TransactionAggregationSG').at(-1);
  await waitFor(() =>
    expect(aggregated()).toMatchObject({
      filters: { propertyIdVando: { eq: id }, bedrooms: { eq: '3' } },
      transactionType: 'SALES',
    }),
  );
  await waitFor(() => expect(data.similarProjectNames).toHaveLength(4));
  expect(data.similarProjectNames[0]).toBe('Parkway Crest');

  await press('button', 'Close');
  await press('button', 'Type of transaction: Sale');
  await press('radio', 'Rent');
  await waitFor(() =>
    expect(aggregated()).toMatchObject({
      filters: { bedrooms: { eq: '1' } },
      transactionType: 'RENTALS',
    }),
  );
  // The three bedrooms chosen for sales are not carried over; rentals start from their own
  // default.
  expect(data.selectedBedBathValues).toEqual(['1']);
  expect(screen.queryByText('Estimated value')).toBeNull();
});

test('homes are offered by their bedrooms where nothing more is recorded of them', async () => {
  // With no bed breakdown there are no bathrooms to group by, so the types get plain names and the
  // first, '1 Bed', is chosen.
  const metadata = { bedrooms: ['1', '3'], areaSqft: null, bedBreakdown: null };
  const data = { salesMetadataSG: { metadata }, rentalMetadataSG: null };
  sandbox.faults.order({ request: 'ProjectMetadataSG', status: 200, body: { data } });
  await openProject();
  expect(await screen.findByRole('button', { name: 'Unit type: 1 Bed' })).toBeVisible();
});

test('the agent says what is wrong with an estimate, and hears when that was not sent', async () => {
  const { app } = await openProject();
  const [question] = await screen.findAllByText('Does this look right?');
  const say = async () => {
    if (question) fireEvent.press(question);
    await press('radio', 'The range is too wide');
    fireEvent.press(screen.getByText('Send'));
  };
  // Used up by the first attempt, so the second goes through without the fault being lifted.
  sandbox.faults.order({ request: '/feedback', status: 500 });
  await say();
  expect(await screen.findByText('This could not be sent')).toBeVisible();
  await say();
  expect(await screen.findByText('Thank you')).toBeVisible();
  const sent = sandbox.requests.filter(({ line }) => line.includes('/feedback')).at(-1);
  expect(JSON.parse(sent?.body || '{}')).toMatchObject({
    agentId: app.auth.agentId,
    feedbackType: 'DISLIKE',
    comment: 'range_big',
    module: 'PROJECT_VALUATION_ESTIMATE',
  });
});

test('what cannot be loaded is not taken for nothing, and can be tried again', async () => {
  sandbox.faults.order({ request: 'ProjectMetadataSG', status: 400 });
  await openProject();
  const tryAgain = async () => fireEvent.press(await screen.findByText('Try again'));
  // Ordered only after the page has opened, so it meets the requests that follow the first retry.
  // The second retry then finds nothing in its way.
  sandbox.faults.order({ request: 'SalesTransactionsSG', status: 400 });
  await tryAgain();
  await tryAgain();
  expect(await screen.findByDisplayValue('Parkway Crest')).toBeVisible();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('prices and estimates that cannot be loaded can be asked for again', async () => {
  sandbox.faults.order({ request: 'valuation-estimate', status: 500 });
  sandbox.faults.order({ request: 'TransactionAggregationSG', status: 400 });
  await openProject();
  // The failures are cleared one after the other. The first 'Try again' belongs to the estimate,
  // and once that has gone, to the transactions, so the order of these texts matters.
  for (const what of [
    'No estimate can be shown right now',
    'The transactions could not be loaded',
  ]) {
    expect(await screen.findByText(what)).toBeVisible();
    const [button] = screen.getAllByText('Try again');
    if (button) fireEvent.press(button);
    await waitFor(() => expect(screen.queryByText(what)).toBeNull());
  }
  expect(await screen.findByText('1,184 sqft')).toBeVisible();
  expect(await screen.findByText(/^Median of /)).toBeVisible();
});
