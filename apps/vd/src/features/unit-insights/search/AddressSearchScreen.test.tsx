import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { CONFIRM_ADDRESS, NET_INFO, UNIT_INSIGHTS } from '@vd/base/navigation/routes';
import { suggestionOf } from '@vd/kit/AddressSuggestion';
import { navigator, openPage, pickProject, sandbox } from '../testing/openInsights';

const placeholder = 'Project, street or postal code';

test('a suggestion has what the service leaves out', () => {
  expect(
    suggestionOf({ objectId: 7, name: 'Palm Grove', address: '1 Palm Road', propertyType: 'HDB' }),
  ).toEqual({
    id: 7,
    objectId: 7,
    objectType: 'PROPERTY',
    displayType: '',
    displayText: 'Palm Grove',
    displayDescription: '1 Palm Road',
    properties: { district: '', propertyTypeGroup: 'HDB' },
    totalWeight: 0,
  });
});

test('the project that was picked takes the place of the last one with all that was known', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  data.setHaldenRentalData({ rentalTransactionsSG: { edges: [] } });
  await openPage(app, UNIT_INSIGHTS);
  const field = await screen.findByPlaceholderText(placeholder);
  fireEvent.changeText(field, '  ');
  fireEvent.changeText(field, 'holland');
  const found = await screen.findByRole('button', { name: /Holland Grove/ });

  // A project that cannot be loaded must not be read under the name of the last one.
  sandbox.faults.order({ request: '/siteware/v1/project', status: 404 });
  fireEvent.press(found);
  expect(await screen.findByText(/could not be opened/)).toBeVisible();
  expect(navigator.getCurrentRoute()?.name).toBe(UNIT_INSIGHTS);

  fireEvent.press(screen.getByRole('button', { name: /Holland Grove/ }));
  await waitFor(() => expect(navigator.getCurrentRoute()?.name).toBe(CONFIRM_ADDRESS));
  expect(data.projectDetails?.name).toBe('Holland Grove Residences');
  expect(data.haldenRentalData).toBeUndefined();
  expect(sandbox.requests.filter(({ line }) => line.includes('query=+'))).toEqual([]);
});

test('an address of which too little is known does not open, and the agent is told', async () => {
  const { app } = await pickProject('Parkway Crest');
  await openPage(app, UNIT_INSIGHTS);
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), 'holland');
  const found = await screen.findByRole('button', { name: /Holland Grove/ });
  sandbox.faults.order({ request: 'objectId=', status: 404 });
  fireEvent.press(found);
  expect(await screen.findByText(/could not be opened/)).toBeVisible();
  expect(navigator.getCurrentRoute()?.name).toBe(UNIT_INSIGHTS);
});

test('of two addresses pressed one after the other the second opens', async () => {
  const { app, data } = await pickProject('Parkway Crest');
  await openPage(app, UNIT_INSIGHTS);
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), 'street');
  const [first, second] = await screen.findAllByRole('button', { name: /Street/ });
  if (!first || !second) throw new Error('The sandbox has too few streets.');

  sandbox.faults.order({ request: '/siteware/v1/project', hold: true });
  fireEvent.press(first);
  fireEvent.press(second);
  await waitFor(() => expect(navigator.getCurrentRoute()?.name).toBe(CONFIRM_ADDRESS));
  const opened = data.projectDetails;
  await act(async () => sandbox.faults.release());
  await waitFor(() => expect(first).toBeEnabled());
  expect(data.projectDetails).toBe(opened);
});

test('after an outage the search goes on by itself', async () => {
  const { app } = await pickProject('Parkway Crest');
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  await openPage(app, UNIT_INSIGHTS);
  sandbox.faults.order({ request: '/autocomplete', status: 503 });
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), 'holland');
  expect(await screen.findByText('No results found')).toBeVisible();

  const [route, params] = navigate.mock.calls[0] ?? [];
  expect(route).toBe(NET_INFO);
  await Reflect.get(params ?? {}, 'onTryAgain')();
  expect(await screen.findByRole('button', { name: /Holland Grove/ })).toBeVisible();
});
