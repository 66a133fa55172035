import { Loading, type Result, succeededOr } from '@core/result';
import type { Invoke } from '@core/usecase';
import { atom } from 'jotai';
import { type Observable, startWith } from 'rxjs';
import { flowRequestAtoms } from '../../../base/flowAtom';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import {
  ListingStatus,
  type Marketplace,
  ProductGroupTypeCode,
} from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { FetchListingPricesUseCase } from '../../../data/loading/FetchListingPricesUseCase';
import { listingAtom } from '../../../draft/listingAtoms';
import { effectiveSelectedPlatformsAtom } from '../platforms/effectiveSelectedPlatformsAtom';
import { baseActionTypeAtom, ListingActionType } from '../posting/baseActionTypeAtom';
import { LoadOfferingsV2UseCase } from './LoadOfferingsV2UseCase';

/** A repost has prices of its own. What comes to another portal is published there. */
export const productGroupAtom = atom((get) =>
  get(baseActionTypeAtom) === ListingActionType.Repost
    ? ProductGroupTypeCode.Repost
    : ProductGroupTypeCode.Activate,
);

interface Request {
  listingId: number;
  groupTypeCodes: ProductGroupTypeCode;
}

/** Atoms that ask what it costs to post the listing, or to post it again, and hold the answer. */
function priceAtoms(
  run: (invoke: Invoke, request: Request) => Observable<Result<OfferingProduct[]>>,
) {
  const [fetchAtom, resultAtom] = flowRequestAtoms(run);
  const loadAtom = atom(null, (get, set) => {
    const listingId = get(listingAtom)?.listingId;
    if (!listingId) return undefined;
    return set(fetchAtom, { listingId, groupTypeCodes: get(productGroupAtom) });
  });
  return [loadAtom, resultAtom] as const;
}

export const [loadListingPricesActionAtom, listingPricesResultAtom] = priceAtoms(
  (invoke, request) => invoke(FetchListingPricesUseCase, request).pipe(startWith(Loading)),
);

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
