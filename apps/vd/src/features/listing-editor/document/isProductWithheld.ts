import { ProductKeys } from '@vd/base/constants/productCodes';
import { getIsLumenoProductHidden } from '@vd/domain/listing/ad-products/lumenoSunset';
import type { FeatureFlags } from '@vd/domain/listing/FeatureFlags';
import { getProductTextKey } from '@vd/domain/listing/products/productConfig';
import type { ListingDocument } from './ListingDocument';

/** Whether a product cannot be had with this listing, though there is a price for it. */
export const isProductWithheld = (
  type: string,
  listing: ListingDocument,
  flags: FeatureFlags,
): boolean =>
  (getProductTextKey(type) === ProductKeys.Lumeno && getIsLumenoProductHidden(flags, listing)) ||
  !!listing.products?.some(({ productType, isDisabled }) => isDisabled && productType === type);
