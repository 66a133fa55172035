/*
 * Builds pairs of atoms around a request for the products with which a listing is posted: one atom
 * starts the request, the other holds the answer. The load atom takes the id and the product group
 * from the open listing, so its callers pass nothing. The exported pair says `Loading` until the
 * use case answers.
 */
import { Loading, type Result } from '@core/result';
import { type Invoke, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { type Observable, startWith } from 'rxjs';
import { ProductGroupTypeCode } from '../data/listings-wrapper/codes';
import type { OfferingProduct } from '../data/listings-wrapper/OfferingProduct';
import { FetchListingPricesUseCase } from '../data/loading/FetchListingPricesUseCase';
import { isRepostEnabledAtom, listingAtom } from './listingAtoms';

interface Request {
  listingId: number;
  groupTypeCodes: ProductGroupTypeCode;
}

/** Atoms that ask what it costs to post the listing, or to post it again, and hold the answer. */
export function priceAtoms(
  run: (invoke: Invoke, request: Request) => Observable<Result<OfferingProduct[]>>,
) {
  const [fetchAtom, resultAtom] = requestAtoms(run);
  const loadAtom = atom(null, (get, set) => {
    const listingId = get(listingAtom)?.listingId;
    // A draft that is not on the service yet has no id to ask about; no request starts and the
    // result atom keeps its value.
    if (!listingId) return undefined;
    const { Activate, Repost } = ProductGroupTypeCode;
    const groupTypeCodes = get(isRepostEnabledAtom) ? Repost : Activate;
    return set(fetchAtom, { listingId, groupTypeCodes });
  });
  return [loadAtom, resultAtom] as const;
}

export const [loadListingPricesActionAtom, listingPricesResultAtom] = priceAtoms(
  (invoke, request) => invoke(FetchListingPricesUseCase, request).pipe(startWith(Loading)),
);
