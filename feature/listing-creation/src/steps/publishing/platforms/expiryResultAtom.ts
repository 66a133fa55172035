import { injects } from '@core/injection';
import { success } from '@core/result';
import { BffResource } from '@core/services/mobile-bff';
import { atomWithResult, ObservableUseCase } from '@core/usecase';
import { atom } from 'jotai';
import { defer, EMPTY } from 'rxjs';
import { ListingStatus, Marketplace } from '../../../data/listings-wrapper/codes';
import { listingAtom } from '../../../draft/listingAtoms';
import { adsProductsAtom } from '../offerings/adsProducts';

/** When a listing goes offline, in seconds: on the first of the portals that says so. */
export class LoadListingExpiryUseCase extends ObservableUseCase<
  [listingId: number, portals: string[]],
  number | undefined
> {
  constructor(private readonly bff: BffResource) {
    super();
  }

  execute(listingId: number, portals: string[]) {
    return defer(async () => {
      const listings = await Promise.all(
        portals.map((portal) => this.bff.fetchUnifiedListingManagement(listingId, portal)),
      );
      return success(listings.map(({ dates }) => dates?.expiry?.timestamp).find(Boolean));
    });
  }

  onException() {}
}
injects(LoadListingExpiryUseCase, [BffResource]);

/** The portals on which the listing stands, or stood. */
export const knownPortalsAtom = atom((get) =>
  Object.values(Marketplace).filter((portal) =>
    get(adsProductsAtom).some(
      ({ brand, listingStatusCode }) =>
        brand === portal && listingStatusCode && listingStatusCode !== ListingStatus.Draft,
    ),
  ),
);

const requestAtom = atom((get) => {
  const listingId = get(listingAtom)?.listingId;
  return listingId ? [listingId, ...get(knownPortalsAtom)].join() : '';
});

export const expiryResultAtom = atomWithResult((invoke, get) => {
  const [listingId, ...portals] = get(requestAtom).split(',');
  return portals.length > 0 ? invoke(LoadListingExpiryUseCase, Number(listingId), portals) : EMPTY;
});
