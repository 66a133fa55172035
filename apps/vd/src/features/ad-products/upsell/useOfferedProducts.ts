import { useStore } from '@vd/shell/hooks';
import { ProductType } from './upsellConstants';

const sold: string[] = Object.values(ProductType);

/** What the listing can have. The caller observes the stores. */
export const useOfferedProducts = () =>
  useStore().upsellService.productInfo.filter(
    ({ product, eligible }) => eligible && sold.includes(product),
  );
