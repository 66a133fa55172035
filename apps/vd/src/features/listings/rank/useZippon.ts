import { ProductTypes } from '@vd/base/constants/productCodes';
import { findProduct } from '@vd/domain/listing/facts/findProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';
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
