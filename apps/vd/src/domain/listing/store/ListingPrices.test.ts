import { pauses } from '@core/lifecycle/untilAnswered';
import { network } from '@platform/network';
import type { ProductType } from '@vd/base/constants/productCodes';
import { loadListings, sandbox, sentTo } from '@vd/features/ad-products/testing/openScreen';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import { managementOf, startProduct } from '../../../../../../sandbox/data/managedListings';

const order = (listingId: number, productType: ProductType = 'boost-v2', charge = 8) => ({
  listingId,
  productType,
  charge,
  isAuto: false,
  origin: 'test',
  successCallback: jest.fn(),
  failureCallback: jest.fn(),
});
const callsOf = ({ successCallback, failureCallback }: ReturnType<typeof order>) => [
  successCallback.mock.calls.length,
  failureCallback.mock.calls.length,
];

test('however often a product is ordered while it is being booked, it is paid once', async () => {
  const { store, listing } = await loadListings();
  const booking = order(listing.id);
  const { activateAdProduct } = store.listingPrices;

  const answers = [activateAdProduct(booking), activateAdProduct(booking)];
  const other = activateAdProduct(order(listing.id, 'lumeno', 15));
  expect(store.listingPrices.fetchInfo.isLoading).toBe(true);

  expect(await Promise.all([...answers, other])).toEqual([true, true, true]);
  expect(store.listingPrices.fetchInfo.isLoading).toBe(false);
  expect(sentTo('/product/boost-v2/activate')).toEqual([
    { expectedCredit: 8, isAuto: false, userId: 1001, origin: 'test' },
  ]);
  expect(sentTo('/product/lumeno/activate')).toHaveLength(1);
});

test.each<[string, () => void]>([
  ['at another price', () => {}],
  [
    'that the service answers with another status',
    () => sandbox.faults.order({ request: 'activate', status: 200, body: { status: 3 } }),
  ],
  ['without an answer', () => sandbox.faults.order({ request: 'activate', drop: true })],
  [
    'without a network',
    () => jest.spyOn(network, 'state').mockResolvedValueOnce({ isConnected: false } as never),
  ],
])('a booking %s fails, and says so once', async (_, fail) => {
  const { store, listing } = await loadListings();
  const booking = order(listing.id, 'boost-v2', 7);
  fail();

  expect(await store.listingPrices.activateAdProduct(booking)).toBe(false);
  expect(callsOf(booking)).toEqual([0, 1]);
});

test('a booking whose answer got lost is found as soon as there is a network again', async () => {
  pauses.fill(0);
  const { store, listing } = await loadListings();
  const booked = listingsOf(sandbox.world).find(({ id }) => id === listing.id);
  if (booked)
    startProduct(sandbox.world, managementOf(sandbox.world)(booked), 'boost-v2', 8, false);
  sandbox.faults.order({ request: 'activate', drop: true });
  sandbox.faults.order({ request: 'GET .*listingIds=', drop: true, times: 2 });
  const booking = order(listing.id);

  expect(await store.listingPrices.activateAdProduct(booking)).toBe(true);
  expect(callsOf(booking)).toEqual([1, 0]);
});

test('of several bookings whose answers got lost, each is looked up by itself', async () => {
  const { store, listing } = await loadListings();
  sandbox.faults.order({ request: 'boost-v2/activate', isLost: true });
  sandbox.faults.order({ request: 'lumeno/activate', drop: true });
  const { activateAdProduct } = store.listingPrices;
  store.adProductDetails.data = { productType: 'zippon' };

  const bookings = [order(listing.id), order(listing.id, 'lumeno', 15)];
  expect(await Promise.all(bookings.map(activateAdProduct))).toEqual([true, false]);
  // A screen may show another product by now.
  expect(store.adProductDetails.data).toEqual({ productType: 'zippon' });
});

test('a renewal whose answer got lost is as the product shows it', async () => {
  pauses.fill(0);
  const { store, listing } = await loadListings();
  const booked = listingsOf(sandbox.world).find(({ id }) => id === listing.id);
  if (booked) startProduct(sandbox.world, managementOf(sandbox.world)(booked), 'boost-v2', 8, true);
  sandbox.faults.order({ request: 'renewal', drop: true, times: 2 });
  const renewal = { listingId: listing.id, productType: 'boost-v2', origin: 'test' } as const;
  const { toggleAutoRenewal } = store.listingPrices;

  expect(await toggleAutoRenewal({ ...renewal, actionAdProduct: 'enableAuto' })).toBe(true);
  expect(await toggleAutoRenewal({ ...renewal, actionAdProduct: 'disableAuto' })).toBe(false);
});

test('the prices of a listing are read again for its card', async () => {
  const { store, listing } = await loadListings();
  const body = { result: [{ listingId: listing.id, charges: { repost: 9 } }] };
  sandbox.faults.order({ request: 'listingPrices', status: 200, body });

  await store.listingPrices.prices(listing.id);

  expect(store.listings.getListingById(listing.id)?.charges).toEqual({ repost: 9 });
});
