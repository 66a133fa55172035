/*
 * Drives the rank sheet as an agent would, with store data and requests served by a sandbox. A
 * test first sets the sandbox's credits, places or faults, then calls open, which loads listings
 * and ranks and renders the sheet, and then presses an offer and its Confirm button. Results are
 * read from the screen, from the requests that sentTo returns and from the calls recorded on
 * sendEvent. The last test renders the texts alone, without the sheet.
 */
import { pauses } from '@core/lifecycle/untilAnswered';
import { showDialog } from '@platform/dialogs';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp, sendEvent } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { loadListings, press, sandbox, sentTo } from '@vd/features/ad-products/testing/openScreen';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { creditsOf } from '../../../../../../sandbox/data/credits';
import { freeSlotsOf, placementsOf } from '../../../../../../sandbox/data/placements';
import { ListingRankModal } from './ListingRankModal';
import { Suggestion } from './RankActionView';
import { RankPromptText } from './RankWidget';

// Only the platform dialog is replaced, so its message is read from the recorded calls. The
// confirmation comes from AlertDialogProvider and is really rendered and pressed.
jest.mock('@platform/dialogs', () => ({ showDialog: jest.fn() }));
jest.mock('@core/sheets/BottomModalWrapper');

const title = 'Move this listing up';

/**
 * The ranks are fetched before rendering, so the sheet has them from its first render. The quality
 * score steers which action is proposed: in these tests 60 leads to a repost and 98 to Zippon,
 * unless a place is free or Zippon is disabled.
 */
async function open(
  qualityScore: number,
  flags = {},
  isWanted?: (one: ManagedListing) => boolean,
  products?: AdProduct[],
) {
  const { store, listing } = await loadListings(isWanted);
  store.features.data = flags;
  await store.listings.fetchListingRankV2([listing.id]);
  // A copy, so the score and products given here do not alter the listing in the store; the
  // returned listing is the loaded one.
  const item = { ...listing, qualityScore, products: products ?? listing.products };
  await renderInApp(
    store,
    <AlertDialogProvider>
      <GlobalSnackbarProvider>
        <ListingRankModal item={item} onClose={jest.fn()} />
      </GlobalSnackbarProvider>
    </AlertDialogProvider>,
  );
  return { store, listing };
}
const confirm = async () => fireEvent.press(await screen.findByText('Confirm'));
const events = () => sendEvent.mock.calls.map(([, event]) => event);

test('a listing that is not complete is moved up by a repost, paid once', async () => {
  const { listing } = await open(60, { 'lmv2-listing-rank-v2': true });
  await press('Repost for 3 ad credits');
  expect(await screen.findByText(/Reposting this listing costs 3 ad credits/)).toBeVisible();
  // The element is kept and pressed twice in a row. The array matched below has one entry, so a
  // second press that paid again would fail the test.
  const button = await screen.findByText('Confirm');
  fireEvent.press(button);
  fireEvent.press(button);

  expect(await screen.findByText(/has been reposted/)).toBeVisible();
  expect(screen.queryByText(title)).toBeNull();
  expect(sentTo('/repost')).toMatchObject([
    {
      listingId: listing.id,
      expectedCredit: 3,
      origin: 'listing-management-mobile-ios-single',
    },
  ]);
  expect(events()).toEqual([
    'listing_rank_credit_impression',
    'listing_rank_credit_click',
    'listing_rank_credit_consumed',
  ]);
  // Counted after the success message, so the wait passes only when exactly one more rank read
  // follows.
  const reads = sentTo('/listings/rank').length;
  await waitFor(() => expect(sentTo('/listings/rank')).toHaveLength(reads + 1));
});

test('what the agent cannot pay is not asked for', async () => {
  // Set before open, because the sheet reads the balance as it mounts. A price of 3 against 2
  // credits is refused only after Confirm, since the repost compares them there.
  creditsOf(sandbox.world).ad = 2;
  await open(60);
  await waitFor(() => expect(screen.getByText('2 ad credits')).toBeVisible());
  await press('Repost for 3 ad credits');
  await confirm();

  expect(await screen.findByText("You don't have enough credits for this.")).toBeVisible();
  expect(screen.getByText(title)).toBeVisible();
  expect(sentTo('/repost')).toEqual([]);
});

test('Zippon moves a good listing up once the service has booked it', async () => {
  const { store, listing } = await open(98);
  const shown = () => store.listings.getDataSource(false, false);
  await waitFor(() => expect(store.listings.fetchInfo.loading).toBe(false));
  store.listings.removeListingFromList(shown().find(({ id }) => id !== listing.id)?.id ?? 0);
  // Fails the first activation only. The sheet has to stay open without a consumed event, so that
  // the second press can succeed; two activation requests in all show that the refused one was not
  // repeated by itself.
  sandbox.faults.order({ request: '/activate', status: 422, body: { status: 4005 } });
  await press('Book Zippon for 20 ad credits');
  await confirm();
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  expect(screen.getByText(title)).toBeVisible();
  expect(events()).toEqual([]);

  await press('Book Zippon for 20 ad credits');
  await confirm();
  expect(await screen.findByText(/^Zippon is running: ./)).toBeVisible();
  expect(screen.queryByText(title)).toBeNull();
  expect(sentTo('/activate')).toHaveLength(2);
  await waitFor(() =>
    expect(shown().find(({ id }) => id === listing.id)?.products).toContainEqual(
      expect.objectContaining({ productType: 'zippon', isActive: true }),
    ),
  );
  expect(sendEvent.mock.lastCall).toEqual([
    'Listing Rank',
    'listing_rank_credit_consumed',
    expect.objectContaining({ listing_id: listing.id, credit_product: 'Zippon', credit_cost: 20 }),
    undefined,
  ]);
});

test('who may have paid for Zippon is not told to try again', async () => {
  // Filled in place, because the module that exports the array holds the same one. The zeros stay
  // for the tests that follow in this file.
  pauses.fill(0);
  await open(98);
  // With the answer to the activation lost and the listing reads after it dropped, the app cannot
  // find out whether Zippon was booked. The message must then say that the payment may have gone
  // through.
  sandbox.faults.order({ request: '/activate', isLost: true });
  sandbox.faults.order({
    request: 'GET /ad-products/api/v1/listing\\?',
    drop: true,
    times: 5,
  });
  await press('Book Zippon for 20 ad credits');
  await confirm();
  await waitFor(() =>
    expect(jest.mocked(showDialog).mock.lastCall?.[0].message).toMatch(/may have gone through/),
  );
});

test('Zippon is not sold where Zippon Pro stands in for it', async () => {
  // A score of 98 alone would lead to Zippon; isDisabled on that product makes the proposal fall
  // through to a repost.
  await open(98, {}, undefined, [
    { productType: 'repost' },
    { productType: 'zippon', isDisabled: true },
  ]);
  expect(await screen.findByRole('button', { name: 'Repost for 3 ad credits' })).toBeVisible();
});

test('a place that is free is booked from the rank, and shows the listing first', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  creditsOf(sandbox.world).crest = 500;
  // The listing must stand at a property with a free slot, or no place would be proposed. Property
  // ids are turned into text because objectId is compared as text.
  const places = placementsOf(sandbox.world).filter((one) => freeSlotsOf(one) > 0);
  const { listing } = await open(98, {}, ({ property }) =>
    places.some(({ objectId }) => objectId === `${property?.id}`),
  );
  await press(/^Book .* for \d+ Crest credits$/);
  await confirm();

  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(sentTo('action=book')).toMatchObject([
    { type: 'CONDO', propertyId: `${listing.property?.id}` },
  ]);
  // Waited for separately, as navigation does not prove that the request to put the listing first
  // has been sent.
  await waitFor(() =>
    expect(sentTo('POST /placement-slots/v3/propertySpecialists/prioritizedListing')).toMatchObject(
      [{ listingId: listing.id, typeCode: 'CONDO' }],
    ),
  );
});

test('a rank is urgent behind the fiftieth place, and leads on unless it is the first', async () => {
  const { store } = await loadListings();
  // Both sides of the limit, the top and a missing rank. Suggestion treats undefined as infinity,
  // so 51 and undefined are urgent while 1 and 50 are not: two texts of each kind. The arrow is
  // left out for rank 1 alone, which leaves three.
  const ranks = [1, 50, 51, undefined];
  await renderInApp(
    store,
    <>
      {ranks.map((rank) => (
        <Suggestion key={`${rank}`} action="Repost" rank={rank} />
      ))}
      {ranks.map((rank) => (
        <RankPromptText key={`${rank}`} rankObject={{ rank, total: 80 }} />
      ))}
    </>,
  );
  expect(screen.getAllByText(/Your listing can rank higher/)).toHaveLength(2);
  expect(screen.getAllByText(/Your listing is hard to find/)).toHaveLength(2);
  expect(
    screen.getAllByTestId('test-listing-rank-cta', { includeHiddenElements: true }),
  ).toHaveLength(3);
});
