import { mapAdProduct } from '@vd/features/ad-products/adProducts';
import type { ManagedListing } from '../ManagedListing';
import type { AdProduct } from './AdProduct';

/** The credits that a product costs the listing now; nothing when it has no price. */
export const getProductCharge = (
  charges: ManagedListing['charges'],
  { productType }: Pick<AdProduct, 'productType'>,
) => charges?.[mapAdProduct(productType).chargesKey ?? productType];
