import { Loading, type Result } from '@core/result';
import type { Invoke } from '@core/usecase';
import { useFocusEffect } from '@react-navigation/native';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { type Observable, startWith } from 'rxjs';
import { flowRequestAtoms } from '../../../base/flowAtom';
import { unifiedAdProductAppEnabledAtom } from '../../../base/parameterAtoms';
import { ProductGroupTypeCode } from '../../../data/listings-wrapper/codes';
import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { FetchListingPricesUseCase } from '../../../data/loading/FetchListingPricesUseCase';
import { listingAtom } from '../../../draft/listingAtoms';
import {
  loadPlatformPostingActionAtom,
  validatePlatformPostingResultAtom,
} from '../offerings/adsProducts';
import { LoadOfferingsV2UseCase } from '../offerings/LoadOfferingsV2UseCase';
import { baseActionTypeAtom, ListingActionType } from './baseActionTypeAtom';
import { isNewOnPortalAtom } from './duePortalsAtom';

/** A repost has prices of its own. What is new on a portal costs the same there, whatever it is called. */
const productGroupAtom = atom((get) =>
  get(baseActionTypeAtom) === ListingActionType.Repost && !get(isNewOnPortalAtom)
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
  /** Nobody pays one thing at the price of another. */
  const currentAtom = atom((get) =>
    get(fetchAtom)?.groupTypeCodes === get(productGroupAtom) ? get(resultAtom) : undefined,
  );
  return [loadAtom, currentAtom] as const;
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

/** Asks for the prices whenever the agent comes to a screen, and when another choice there has others. */
export function useFreshPrices() {
  const loadPrices = useSetAtom(pricesAtom);
  const productGroup = useAtomValue(productGroupAtom);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another group has other prices
    useCallback(() => {
      loadPrices();
    }, [loadPrices, productGroup]),
  );
}

/**
 * Whether it is known what can be posted, and for how much. Writing to it asks again for what could not be
 * had.
 */
export const postingTermsAtom = atom(
  (get) => {
    const loads = [get(validatePlatformPostingResultAtom), get(pricesAtom)];
    if (loads.some((load) => load?.status === 'failure')) return 'failure';
    return loads.every((load) => load?.status === 'success') ? 'success' : 'loading';
  },
  (get, set) => {
    const offers = get(validatePlatformPostingResultAtom);
    if (offers?.status === 'failure') set(loadPlatformPostingActionAtom);
    set(pricesAtom);
  },
);
