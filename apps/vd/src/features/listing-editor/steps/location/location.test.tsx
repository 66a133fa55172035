import { Config } from '@core/env';
import { DeeplinkLine, DeeplinkWhatsapp } from '@platform/external-apps';
import { network } from '@platform/network';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EDIT_LISTING_LOCATION } from '@vd/base/navigation/routes';
import { listingIn, openEditor, press, sandbox } from '../../testing/openEditor';

const openLocation = async (isPlaceMissing = false) => {
  const listing = listingIn(isPlaceMissing ? 'DRAFT' : 'ACT', isPlaceMissing);
  const opened = await openEditor({ listing, route: EDIT_LISTING_LOCATION });
  await screen.findByText('Next: details');
  return opened;
};
const note = () => screen.queryByText('Please note');

test.each([
  ['sg', true],
  ['my', true],
  ['th', false],
] as const)(
  'in %s the agent is warned that the place stays as it is: %s',
  async (country, isWarned) => {
    jest.replaceProperty(Config, 'COUNTRY', country);
    await openLocation();
    expect(!!note()).toBe(isWarned);
  },
);

test('for a place that the agent describes the warning shows with its fields', async () => {
  const { editor } = await openLocation(true);
  const showDistrict = (isVisible: boolean) =>
    act(() => {
      for (const field of editor.locationScreen.fields) {
        if (field.tag !== 'location') field.isVisible = isVisible;
      }
    });
  showDistrict(false);
  await waitFor(() => expect(note()).toBeNull());
  showDistrict(true);
  await waitFor(() => expect(note()).toBeVisible());
});

test.each([
  ['my', DeeplinkWhatsapp],
  ['th', DeeplinkLine],
] as const)('in %s an agent who misses a project is led to help', async (country, app) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const link = jest.spyOn(app, 'link').mockResolvedValue(undefined as never);
  const { store, editor } = await openLocation();
  act(() => {
    store.features.data = { 'edit-listing-location-tips': true };
    editor.locationScreen.fields = editor.locationScreen.fields.slice(0, 1);
  });
  fireEvent.press(await screen.findByText("Can't find your project?"));
  expect(link).toHaveBeenCalledTimes(1);
});

test('who is sure of a postal code that nobody knows is told whom to ask', async () => {
  const { editor } = await openLocation(true);
  const code = await screen.findByLabelText('Postal code');
  sandbox.faults.order({ request: 'geocode', status: 200, body: { status: 'ZERO_RESULTS' } });
  fireEvent.changeText(code, '999999');
  fireEvent(code, 'blur');
  expect(await screen.findByText("We don't know this postal code")).toBeVisible();
  act(() => editor.locationScreen.setError('postalCode', 'Something else'));
  expect(screen.queryByText("We don't know this postal code")).toBeNull();
});

test('a search that fails is told, unless the agent reads already that the phone is offline', async () => {
  const { store, editor } = await openEditor();
  const search = await screen.findByLabelText('Search for a project, street or postal code');
  act(() => store.netinfo.showSnackbar());
  const offline = { isConnected: false, isInternetReachable: false };
  const state = jest.spyOn(network, 'state').mockResolvedValueOnce(offline);
  fireEvent.changeText(search, 'Park');
  await waitFor(() => expect(state).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(editor.locationScreen.isFindingLocation).toBe(false));
  expect(screen.queryByText(/^An unexpected error/)).toBeNull();

  sandbox.faults.order({ request: 'autocomplete', status: 500 });
  fireEvent.changeText(search, 'Parkway');
  expect(await screen.findByText(/^An unexpected error/)).toBeVisible();
});

test('a flat to let stays one when its place is chosen again', async () => {
  const { editor } = await openEditor();
  act(() => {
    editor.listing = { typeCode: 'RENT', price: { value: 3000 } };
  });
  const search = await screen.findByLabelText('Search for a project, street or postal code');
  fireEvent.changeText(search, 'Parkway');
  fireEvent.press(await screen.findByText('Parkway Crest'));
  await waitFor(() => expect(editor.listing.property?.name).toBe('Parkway Crest'));
  expect(editor.listing).toMatchObject({ typeCode: 'RENT', price: { value: 3000 } });
});

test('what was missing for a place that the agent described is not missing for one that is known', async () => {
  await openEditor();
  const search = async (text: string) =>
    fireEvent.changeText(
      await screen.findByLabelText('Search for a project, street or postal code'),
      text,
    );
  await search('Nowhere');
  fireEvent.press(await screen.findByText('Add it yourself'));
  await press('Next: details');
  expect(await screen.findByText('Type of property is needed.')).toBeVisible();
  await search('Parkway');
  fireEvent.press(await screen.findByText('Parkway Crest'));
  expect(await screen.findByRole('button', { name: /^Address/ })).toBeVisible();
  expect(screen.queryByText('Type of property is needed.')).toBeNull();

  expect(screen.getByText('Please correct the marked fields.')).toBeVisible();
  await press('Next: details');
  expect(screen.queryByText('Please correct the marked fields.')).toBeNull();
});
