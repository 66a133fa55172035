/*
 * Opens a draft with four answers and checks the event built from it: 'HDB' is reported in lower
 * case, a mask that was not set as 'no', and type and intent accompany the location's own fields.
 */
import { waitFor } from '@testing-library/react-native';
import { openDraft } from '../../../draft/testing/openDraft';
import { locationEventTrackingAtom } from './locationEventTrackingAtom';

test('the event of the step tells where and what the property is', async () => {
  const { store, show } = await openDraft({
    listingTypeCode: 'OPT',
    projectIsVerified: true,
    propertySubType: 'HDB',
    completionYear: '2015',
  });
  show(locationEventTrackingAtom);
  await waitFor(() =>
    expect(store.get(locationEventTrackingAtom)).toMatchObject({
      label: 'select_location',
      payload: {
        type: 'commercial',
        intent: 'sale',
        temp_location: 'yes',
        approx_location: 'no',
        property_subtype: 'hdb',
        top: '2015',
      },
    }),
  );
});
