import { Config } from '@core/env';
import { AD_PRODUCTS_CONFIG, type AdProductConfig } from '@vd/features/ad-products/adProducts';

/** How the market offers a product, if it does. */
export const mapAdProduct = (productType: string): Partial<AdProductConfig> =>
  Object.values(AD_PRODUCTS_CONFIG[Config.COUNTRY]).find(({ type }) => type === productType) ?? {};

/** The key of a product's name, which may be another one where it costs credits. */
export const getProductDisplayedNameId = (
  { nameStrResId, paidNameStrResId }: Partial<AdProductConfig>,
  charge = 0,
) => (charge > 0 && paidNameStrResId ? paidNameStrResId : nameStrResId);
