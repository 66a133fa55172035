import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { CONFIRM_ADDRESS, PAST_TRANSACTIONS } from '@vd/base/navigation/routes';
import {
  askedFor,
  navigator,
  openPage,
  pickProject,
  sandbox,
  sendEvent,
} from '../testing/openInsights';

async function choose(field: string, value: string | RegExp) {
  fireEvent.press(await screen.findByRole('combobox', { name: field }));
  const [first] = await screen.findAllByRole('radio', { name: value });
  if (first) fireEvent.press(first);
}

test('an agent chooses a unit step by step, and its last sale tells what it is', async () => {
  const { app, data, id } = await pickProject('Parkway Crest');
  data.setAiSummary('of another unit', 'UNIT_OVERVIEW');
  await openPage(app, CONFIRM_ADDRESS);
  await choose('Block', '25');
  await choose('Floor', /^\d+$/);
  await choose('Unit number', /^\d+$/);
  expect(data.aiSummary.size).toBe(0);
  const view = screen.getByText('View unit insights');
  fireEvent.press(view);
  const opened = data.unitDetails;
  fireEvent.press(view);
  expect(data.unitDetails).toBe(opened);

  await waitFor(() => expect(navigator.getCurrentRoute()?.name).not.toBe(CONFIRM_ADDRESS));
  const { unitDetails, unitAddress, unitAreaSqft } = data;
  expect(unitDetails).toMatchObject({ block: '25', areaSqft: unitAreaSqft });
  expect(unitAddress).toBe(`25 Marine Parade Road #${unitDetails?.floor}-${unitDetails?.stack}`);
  navigator.navigate(PAST_TRANSACTIONS);
  await waitFor(() =>
    expect(askedFor('SalesTransactionsSG').at(-1)?.filters).toEqual({
      propertyIdVando: { eq: id },
      buildingNumber: { eq: '25' },
      floor: { eq: unitDetails?.floor },
      stack: { eq: unitDetails?.stack },
    }),
  );
  expect(askedFor('SalesMetadataSG')[0].filters).toEqual({
    propertyIdVando: { eq: String(id) },
    propertyTypeLiteral: { in: ['Apartment', 'Condominium', 'Executive Condominium'] },
  });
  expect(sendEvent).toHaveBeenCalledWith('Unit Insights', 'unit_insights', {
    action: 'confirm_address_landing',
    label: 'Confirm Address Page',
    address: 'Parkway Crest',
    propertyType: 'Condominium',
  });
  expect(sendEvent).toHaveBeenCalledWith('Unit Insights', 'unit_insights', {
    action: 'view_unit_insight_clickable_impression',
    label: 'View Unit Insight Clickable Impression',
    projectId: id,
  });
});

test('facts for later that do not come leave the choice of the unit alone', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const { app } = await pickProject('Parkway Crest');
  for (const request of ['SalesMetadataSG', 'TransactionAggregationSG']) {
    sandbox.faults.order({ request, status: 503 });
  }
  await openPage(app, CONFIRM_ADDRESS);
  expect(await screen.findByRole('combobox', { name: 'Block' })).toBeVisible();
  await waitFor(() => expect(askedFor('TransactionAggregationSG')).toHaveLength(1));
  expect(navigate).not.toHaveBeenCalled();
});

test('in a project with more sales than can be read, all units of the chosen block are there', async () => {
  const { app } = await pickProject('Parkway Crest');
  const request = 'SalesTransactionsSG';
  const page = (buildingNumber: string, floor: string, hasNextPage: boolean) => {
    const node = { id: floor, buildingNumber, floor, stack: '01' };
    const pageInfo = { hasNextPage, endCursor: floor };
    return { data: { salesTransactionsSG: { edges: [{ node }], pageInfo } } };
  };
  sandbox.faults.order({ request, status: 200, body: page('23', '02', true), times: 10 });
  sandbox.faults.order({ request, status: 400 });
  sandbox.faults.order({ request, status: 200, body: page('25', '03', true), times: 10 });
  sandbox.faults.order({ request, status: 200, body: page('25', '31', false) });
  await openPage(app, CONFIRM_ADDRESS);
  fireEvent.press(await screen.findByText('Try again'));
  await choose('Block', '25');
  expect(await screen.findByDisplayValue('31')).toBeVisible();
  expect(askedFor(request)).toHaveLength(22);
  expect(askedFor(request).at(-1)?.filters).toMatchObject({ buildingNumber: { eq: '25' } });
});

test('a missing unit is reported, and a failure is not taken for a success', async () => {
  const { app } = await pickProject('112 Bedok North Street 2');
  await openPage(app, CONFIRM_ADDRESS);
  fireEvent.press(await screen.findByText("Can't find the unit?"));
  fireEvent.changeText(await screen.findByLabelText('Which unit is missing?'), '#14-02');
  sandbox.faults.order({ request: '/feedback', status: 500 });
  fireEvent.press(screen.getByText('Send'));
  expect(await screen.findByText('This could not be sent')).toBeVisible();

  fireEvent.press(screen.getByText('Send'));
  expect(await screen.findByText('Thank you')).toBeVisible();
});
