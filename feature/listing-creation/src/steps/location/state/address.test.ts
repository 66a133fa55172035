import { waitFor } from '@testing-library/react-native';
import { validateHdbEstateResultAtom } from '../../../draft/checks/locationChecks';
import { openDraft } from '../../../draft/testing/openDraft';
import {
  hdbEstateAtom,
  hdbEstateOptionsAtom,
  setHdbEstateActionAtom,
  setHdbEstateResultAtom,
} from './address';

test('only an estate of the list is stored, any other clears the answer', async () => {
  const { store, draft, show } = await openDraft(
    { propertySubType: 'HDB' },
    { references: [['hdbEstates', '2', 'Bedok']] },
  );
  show(setHdbEstateResultAtom, validateHdbEstateResultAtom, hdbEstateAtom);
  await waitFor(() => expect(store.get(hdbEstateOptionsAtom)).toHaveLength(1));
  store.set(setHdbEstateActionAtom, '2');
  await waitFor(() =>
    expect(store.get(hdbEstateAtom)).toMatchObject({ code: '2', value: 'Bedok' }),
  );

  store.set(setHdbEstateActionAtom, '99');

  await waitFor(() => expect(store.get(validateHdbEstateResultAtom)?.status).toBe('failure'));
  expect((await draft()).hdbEstate).toBeNull();
});
