import { waitFor } from '@testing-library/react-native';
import { listingAtom } from '../../../draft/listingAtoms';
import * as address from '../state/address';
import * as places from '../state/places';
import { openLocation } from '../testing/openLocation';
import { chooseSuggestionActionAtom } from './chooseSuggestionActionAtom';
import { searchTextAtom } from './searchAtoms';

const township = { level300: 'selangor', level600: 'puchong', level700: 'bandar-puteri' };
const city = { level300: 'selangor', level600: 'puchong' };

test.each([
  ['township', {}, township, { township: 'bandar-puteri', listingInTownship: false }],
  ['city', { township: 'ss-2' }, city, { township: null, listingInTownship: true }],
  ['city', { projectIsVerified: true }, city, { state: 'johor', city: null }],
])('a suggested %s for %j', async (_level, answers, location, wanted) => {
  const { store, draft, show } = await openLocation('my', { state: 'johor', ...answers });
  show(
    listingAtom,
    places.setStateResultAtom,
    places.setDistrictResultAtom,
    places.setCityResultAtom,
    places.setTownshipResultAtom,
    address.setAreaResultAtom,
    address.setListingInTownshipResultAtom,
  );
  await waitFor(() => expect(store.get(listingAtom)?.state).toBe('johor'));

  const displayText = { en: 'Puchong' };
  store.set(chooseSuggestionActionAtom, { id: 1, displayText, meta: { location } });

  expect(store.get(searchTextAtom)).toBe('Puchong');
  const placed = { state: 'selangor', city: 'puchong', ...wanted };
  await waitFor(async () => expect(await draft()).toMatchObject(placed));
});
