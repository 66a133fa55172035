import { makeAdProducts } from '@vd/domain/listing/ad-products/makeAdProducts';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getIsAdviceOpen } from './useCTAAction';

const zippon = { productType: 'zippon', isActive: true } as const;
const charges = { 'boost-v2': 8, lumeno: 15, zippon: 20 };

test.each<[string, string, ManagedListing['products'], boolean]>([
  ['boost', 'nothing runs', [], true],
  ['boost', 'Zippon runs', [zippon], false],
  ['ranked-lumeno', 'nothing runs', [], true],
  ['ranked-lumeno', 'Zippon runs', [zippon], false],
  ['repost', 'Zippon runs', [zippon], true],
  ['edit-cover', 'Zippon runs', [zippon], true],
])('the advice "%s" where %s', (suggestion, _, running, isOpen) => {
  const listing = { id: 7, charges, products: running };
  const products = makeAdProducts(listing);

  expect(getIsAdviceOpen({ ...listing, products }, {}, suggestion)).toBe(isOpen);
});

test('who has just reposted a listing is not advised to do so again', () => {
  const dates = { lastPosted: { unix: Date.now() / 1000 } };
  const products = makeAdProducts({ id: 7, charges });

  expect(getIsAdviceOpen({ id: 7, products, dates }, {}, 'repost')).toBe(false);
});
