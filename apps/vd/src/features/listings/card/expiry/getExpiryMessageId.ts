import { Config } from '@core/env';
import { getProductCharge } from '@vd/features/ad-products/prices';
import { Countries } from '@vd/shell/constants/markets';
import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import type { ManagedListing } from '../../model';

/** The text that says when a product ended, or when the listing was last reposted. */
export function getExpiryMessageId(
  { charges, products = [] }: ManagedListing,
  { productType }: { productType: ProductType },
) {
  const repost = products.find((product) => product.productType === ProductTypes.Repost);
  const isPaidRepost =
    Config.COUNTRY === Countries.Th &&
    productType === ProductTypes.Repost &&
    repost !== undefined &&
    (getProductCharge(charges, repost) ?? 0) > 0;
  return isPaidRepost ? `ad_product.last-paid-${productType}` : `ad_product.last-${productType}`;
}
