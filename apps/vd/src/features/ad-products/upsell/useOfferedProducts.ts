import { ProductType } from '@vd/domain/listing/products/upsellConstants';
import { useStore } from '@vd/domain/useStore';

const sold: string[] = Object.values(ProductType);

/** What the listing can have. The caller observes the stores. */
export const useOfferedProducts = () =>
  useStore().upsellService.productInfo.filter(
    ({ product, eligible }) => eligible && sold.includes(product),
  );
