import { useFeatureStores } from '@vd/shell/hooks';
import { ProductType } from './upsellConstants';

/** What the listing can have. The caller observes the stores. */
export function useOfferedProducts() {
  const { promotedListingService, upsellService } = useFeatureStores();
  const sold = new Map([
    [ProductType.Zippon as string, true],
    [ProductType.PromotedListing, !!promotedListingService],
  ]);
  return upsellService.productInfo.filter(({ product, eligible }) => eligible && sold.get(product));
}
