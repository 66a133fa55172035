import { Config } from '@core/env';
import { AD_PRODUCTS_CONFIG } from '@vd/features/ad-products/adProducts';
import type { ManagedListing } from '../ManagedListing';
import type { AdProduct } from './AdProduct';

/** The credits that a product costs the listing now; nothing when it has no price. */
export const getProductCharge = (
  charges: ManagedListing['charges'],
  { productType }: Pick<AdProduct, 'productType'>,
) => {
  const configs = Object.values(AD_PRODUCTS_CONFIG[Config.COUNTRY]);
  const config = configs.find(({ type }) => type === productType);
  return charges?.[config?.chargesKey ?? productType];
};
