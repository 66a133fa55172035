import { selectedPlatformsAtom } from '../offerings/selectedPlatformsAtom';
import { openPosting } from '../testing/openPosting';
import { defaultTabAtom, marketplaceOptionsTabAtom, previewUIAtom, tabAtom } from './previewAtoms';

const drafts = [{ brand: 'vd' }, { brand: 'orl' }] as const;

test('the portal of the build comes first, and one that was left out says so', async () => {
  const { store } = await openPosting({ profile: 'orl', products: [...drafts] });
  expect(store.get(defaultTabAtom)).toBe('orl');
  expect(store.get(marketplaceOptionsTabAtom).map(({ text }) => text)).toEqual([
    'Orlenta',
    'Vandelo',
  ]);

  store.set(selectedPlatformsAtom, ['orl']);

  store.set(tabAtom, 'vd');
  expect(store.get(previewUIAtom).isMarketplaceEnabled).toBe(false);
  store.set(tabAtom, 'orl');
  expect(store.get(previewUIAtom).isMarketplaceEnabled).toBe(true);
});

test.each([
  [{ hasBoth: false, products: [...drafts] }, false],
  [{ products: [drafts[0], { brand: 'orl' as const, listingStatusCode: undefined }] }, false],
  [{ products: [...drafts] }, true],
])('with %j there is a choice of previews: %s', async (situation, shouldShowMarketplaceTabs) => {
  const { store } = await openPosting(situation);

  expect(store.get(previewUIAtom)).toMatchObject({ shouldShowMarketplaceTabs });
});

test.each([
  [6, 1, true],
  [5, 1, false],
])('of %i photos %i is suspended: enough is %s', async (photos, suspended, hasValidImages) => {
  const mediaListing = Array.from({ length: photos }, (_, id) => ({
    id,
    statusCode: id < suspended ? 'SUSP' : 'ACT',
  }));
  const { store } = await openPosting({ answers: { mediaListing } });

  expect(store.get(previewUIAtom)).toMatchObject({
    hasValidImages,
    suspendedImagesCount: suspended,
  });
});
