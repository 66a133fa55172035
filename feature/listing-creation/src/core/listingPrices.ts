import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { ProductGroupTypeCode } from '../data/listings-wrapper/codes';
import { FetchListingPricesUseCase } from '../data/loading/FetchListingPricesUseCase';
import { isRepostEnabledAtom, listingAtom } from './listingAtoms';

interface Request {
  listingId: number;
  groupTypeCodes: ProductGroupTypeCode;
}

const [fetchListingPricesAtom, listingPricesResultAtom] = requestAtoms((invoke, request: Request) =>
  invoke(FetchListingPricesUseCase, request),
);

/** Asks what it costs to post the listing, or to post it again. */
const loadListingPricesActionAtom = atom(null, (get, set) => {
  const listingId = get(listingAtom)?.listingId;
  if (!listingId) return undefined;
  const { Activate, Repost } = ProductGroupTypeCode;
  const groupTypeCodes = get(isRepostEnabledAtom) ? Repost : Activate;
  return set(fetchListingPricesAtom, { listingId, groupTypeCodes });
});

export { listingPricesResultAtom, loadListingPricesActionAtom };
