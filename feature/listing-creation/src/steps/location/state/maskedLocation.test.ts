/*
 * Checks the default mask both as it is shown and as it is stored, for drafts that differ in
 * category, sub type and earlier answer.
 */
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { listingAtom } from '../../../draft/listingAtoms';
import { openDraft } from '../../../draft/testing/openDraft';
import { autoSetMaskedLocationResultAtom, maskedLocationAtom } from './maskedLocation';

// The second case shows that a stored false outweighs the default for category 'C'. The last one
// meets neither condition, so nothing is written.
test.each<[Partial<ListingCreationEntity>, masked: boolean | null]>([
  [{ projectCategoryTypeCode: 'C' }, true],
  [{ projectCategoryTypeCode: 'C', maskedLocation: false }, false],
  [{ projectCategoryTypeCode: 'R', propertySubType: 'RLAND' }, true],
  [{ projectCategoryTypeCode: 'R', propertySubType: 'CONDO' }, null],
])('the place of %j is masked: %s', async (answers, masked) => {
  const { store, draft, show } = await openDraft(answers);
  show(autoSetMaskedLocationResultAtom, maskedLocationAtom, listingAtom);
  await waitFor(() => expect(store.get(listingAtom)).toBeDefined());
  // An open answer is undefined in the atom but null in the draft, so it is brought to null for
  // one expected value.
  expect(store.get(maskedLocationAtom).value ?? null).toBe(masked);
  await waitFor(async () => expect((await draft()).maskedLocation).toBe(masked));
});
