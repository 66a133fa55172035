import { ListingDao } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { visibleFeatureOptionsAtom } from '../draft/details/unitFeatures';
import { listingAtom } from '../draft/listingAtoms';
import { openWizard } from '../kit/frame/testing/openWizard';
import { listingTypeUIAtom } from '../steps/listing-type/state/listingTypeUIAtom';
import { mapContainerUIAtom } from '../steps/location/map/mapAtoms';
import { propertySubTypeUIAtom } from '../steps/location/state/propertyKind';
import { priceUIAtom } from '../steps/price/state/priceUIAtom';
import { headerUIAtom } from './headerUIAtom';

const steps = {
  headerUIAtom,
  listingTypeUIAtom,
  mapContainerUIAtom,
  priceUIAtom,
  propertySubTypeUIAtom,
  visibleFeatureOptionsAtom,
};

test('only the steps for which an answer means something hear of it', async () => {
  const { store, container, id } = await openWizard({ datesAvailable: new Date(2027, 0, 1) });
  const drafts = container.get(ListingDao);
  const heard = new Set<string>();
  for (const [name, step] of Object.entries(steps)) store.sub(step, () => heard.add(name));
  await waitFor(() => expect(store.get(listingAtom)).toBeDefined());
  heard.clear();

  await drafts.upsertListing(id, (draft) => {
    draft.primaryHeadlineText = 'Q';
  });
  await waitFor(() => expect(store.get(listingAtom)?.primaryHeadlineText).toBe('Q'));
  expect([...heard]).toEqual([]);

  await drafts.upsertListing(id, (draft) => {
    draft.priceValue = 5;
  });
  await waitFor(() => expect(store.get(priceUIAtom).priceValue).toBe(5));
  expect([...heard]).toEqual(['priceUIAtom']);
});
