import { findProduct } from '@vd/features/listings/card/facts/findProduct';
import type { ManagedListing } from '@vd/features/listings/model';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { useStore } from '@vd/shell/hooks';
import { ACTIONS } from './ACTIONS';
import { getExpectedCredit } from './actionCredits';

/** What Zippon would cost for a listing. The caller observes the store. */
export function useZippon(item: ManagedListing) {
  const { balanceCredit } = useStore();
  const creditToBeCharged = getExpectedCredit({ item, action: ACTIONS.ZIPPON });
  return {
    creditToBeCharged,
    adProductData: findProduct(item, ProductTypes.Zippon),
    isCreditInsufficient: creditToBeCharged > (balanceCredit.ad?.amount ?? 0),
  };
}
