import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { bffUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { EDIT_LISTING, LIST, UPSELL_SCREEN } from '@vd/base/navigation/routes';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { readListing } from '@vd/domain/listing/readListing';
import type { PageHost } from './PageHost';
import type { PageMessage } from './readPageMessage';

/** Where the creation page leads: back to the listings, or on to the app's own editor. */
const destinations = new Map<string | undefined, string>([
  ['lmWithUpsell', 'LM'],
  ['lm', 'LM'],
  ['lcv2', 'LC'],
]);

type Outcome = Partial<
  Pick<PageMessage, 'isExit' | 'status' | 'listingId' | 'navigate' | 'param' | 'listingData'>
>;

/** The newer creation page says the same as the older one in other words. */
export function transformUnifiedLCPayload({ action, payload }: PageMessage): Outcome {
  const { status, listingId, page } = payload;
  if (action === 'handleExit') return { isExit: true, status, listingId };
  if (action !== 'handleRedirection') return {};
  const navigate = destinations.get(page);
  return page === 'lmWithUpsell'
    ? { status, navigate, listingId, param: 'UPSELL' }
    : { status, navigate };
}

const filterListings = ({ store }: PageHost, listingStatus?: string, listingId?: string) =>
  store.listingManagementWebview.setListingFilters({ listingStatus, listingId });

export function showListings(host: PageHost, status?: string, listingId?: string) {
  filterListings(host, status, listingId);
  if (host.isInFront()) NavigationService.showTab(LIST);
  else host.close();
}

const getUpdatedListingAfterPosting = (listingId: string, locale: string) =>
  NetworkService.get<ManagedListing | undefined>(
    pathOf`/listingManagement/${listingId}`,
    { data: { region: Config.COUNTRY, locale } },
    {},
    bffUrl(locale),
  );

/** Offers paid products for a listing that was just posted; where there are none, shows the listings. */
function handleListingActivationFlow(listing: ManagedListing, host: PageHost) {
  const { upsellFeatureToggle, isZipponEligible, isPromotedListingEligible } = host.upsell;
  const isEligible = isZipponEligible || isPromotedListingEligible;
  if (!upsellFeatureToggle.isAvailable(listing) || !isEligible || !host.isInFront()) {
    showListings(host, listing.statusCode);
    return;
  }
  host.store.appState.showNotificationAlert = true;
  host.close();
  NavigationService.navigate(UPSELL_SCREEN, { listing });
}

async function followPosting({ status, listingId, listingData }: Outcome, host: PageHost) {
  const id = listingData ? String(listingData.id) : listingId;
  try {
    if (!id) throw new Error('The page names no listing.');
    await host.store.upsellService.fetchProductEligibility(id);
    const posted = await getUpdatedListingAfterPosting(id, host.store.appState.locale);
    const listing = posted ? readListing(posted) : listingData;
    if (!listing) throw new Error('listing is not found');
    handleListingActivationFlow(listing, host);
  } catch (failure) {
    logFailure('reading the posted listing', failure);
    showListings(host, status ?? listingData?.statusCode);
  }
}

function leave({ status, listingId }: Outcome, host: PageHost) {
  const { listings, listingManagementWebview } = host.store;
  const isInFront = host.isInFront();
  filterListings(host, status, listingId);
  host.close();
  if (status !== ListingStatusCodes.Draft) return;
  if (!listingManagementWebview.isLMWebviewEnabled) {
    listings.changeDisplayedListings({ statusCode: ListingStatusCodes.Draft });
    listings.changeFilters();
  }
  if (isInFront) NavigationService.showTab(LIST);
}

/** Goes on from where the creation page has left a listing. */
export function handleListingOutcome(message: PageMessage, host: PageHost) {
  const outcome = message.action ? transformUnifiedLCPayload(message) : message;
  const { isExit, navigate, param, status, listingId } = outcome;
  host.store.listings.fetchListing({ isUpdate: true });
  if (isExit) {
    leave(outcome, host);
  } else if (navigate === 'LC') {
    host.close();
    NavigationService.navigate(EDIT_LISTING);
  } else if (navigate === 'LM' && param === 'UPSELL') {
    followPosting(outcome, host);
  } else if (navigate === 'LM') {
    showListings(host, status, listingId);
  }
}
