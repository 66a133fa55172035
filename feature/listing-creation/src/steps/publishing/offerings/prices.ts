import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { ListingStatus, type Marketplace } from '../../../data/listings-wrapper/codes';
import { listingAtom } from '../../../draft/listingAtoms';
import {
  listingPricesResultAtom,
  loadListingPricesActionAtom,
  priceAtoms,
} from '../../../draft/listingPrices';
import { effectiveSelectedPlatformsAtom } from '../platforms/effectiveSelectedPlatformsAtom';
import { LoadOfferingsV2UseCase } from './LoadOfferingsV2UseCase';

/** The prices in the unified ad products. */
export const [loadOfferingsActionAtom, offeringsResultAtom] = priceAtoms(
  (invoke, { listingId, groupTypeCodes }) =>
    invoke(LoadOfferingsV2UseCase, listingId, groupTypeCodes, true),
);

/** What the next action costs on each portal. Writing to it asks again. */
export const pricesAtom = atom(
  (get) => get(get(unifiedAdProductAppEnabledAtom) ? offeringsResultAtom : listingPricesResultAtom),
  (get, set) =>
    set(
      get(unifiedAdProductAppEnabledAtom) ? loadOfferingsActionAtom : loadListingPricesActionAtom,
    ),
);

/**
 * The portals that the agent pays for now. Drafts come first: nobody pays again for a portal on
 * which the listing stands already, only because it is new on another.
 */
export const chargedPlatformsAtom = atom((get): readonly Marketplace[] => {
  const { effectiveSelectedPlatforms } = get(effectiveSelectedPlatformsAtom);
  const products = succeededOr(get(pricesAtom), []);
  const status = get(listingAtom)?.statusCode ?? ListingStatus.Draft;
  const drafts = effectiveSelectedPlatforms.filter((platform) =>
    products.some(
      ({ brand, listingStatusCode }) =>
        brand === platform && listingStatusCode === ListingStatus.Draft,
    ),
  );
  return drafts.length > 0 || status === ListingStatus.Draft ? drafts : effectiveSelectedPlatforms;
});
