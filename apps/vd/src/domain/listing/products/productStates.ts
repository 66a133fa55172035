import { Config } from '@core/env';
import { LMP_CONFIG } from '@vd/base/constants/limits';
import { Countries } from '@vd/base/constants/markets';
import { ProductTypes } from '@vd/base/constants/productCodes';
import dayjs from 'dayjs';
import type { AdProduct } from '../ad-products/AdProduct';
import { getIsLumenoSunsetAutoButtonToggleDisabled } from '../ad-products/lumenoSunset';
import type { FeatureFlags } from '../FeatureFlags';
import type { ManagedListing } from '../ManagedListing';

/** How long after it was posted a listing cannot be posted again, in milliseconds. */
const repostPause = 240_000;

/** There, Lumeno can no longer be booked by then either. */
const isLumenoEnding = (product: AdProduct, listing: ManagedListing, flags: FeatureFlags) =>
  Config.COUNTRY === Countries.Sg &&
  getIsLumenoSunsetAutoButtonToggleDisabled(flags, listing, product);

export const getIsLumenoProductDisabled = (
  product: AdProduct,
  listing: ManagedListing,
  flags: FeatureFlags,
) => !product.isActive && isLumenoEnding(product, listing, flags);

export function getIsProductDisabled(
  product: AdProduct,
  listing: ManagedListing,
  flags: FeatureFlags,
) {
  const lastPosted = listing.dates?.lastPosted?.unix ?? 0;
  const isJustPosted = Date.now() - lastPosted * 1000 < repostPause;
  return (
    !!product.isDisabled ||
    (product.productType === ProductTypes.Repost && isJustPosted) ||
    getIsLumenoProductDisabled(product, listing, flags)
  );
}

export const getIsProductAuto = (
  product: AdProduct,
  listing: ManagedListing,
  flags: FeatureFlags,
) => !!product.isAuto && !isLumenoEnding(product, listing, flags);

export const getIsProductPaused = ({ isPaused }: AdProduct) => !!isPaused;

/** What runs until its end costs nothing more; anything else needs credits. */
export const getIsInsufficientCredits = (
  { productType, isActive, isAuto }: AdProduct,
  balance: number,
  charge = 0,
) => (!isActive || !!isAuto || productType === ProductTypes.AutoRepost) && balance < charge;

/** Whether the product ends within days, and does not renew itself. */
export function isProductNeedsAttention({ productType, isAuto, endDate }: AdProduct) {
  const isRenewed = productType === ProductTypes.AutoRepost && Config.COUNTRY !== Countries.Th;
  if (isRenewed || isAuto || !endDate) return false;
  const days = Math.round(dayjs(endDate).diff(dayjs(), 'day', true));
  return days >= 0 && days <= LMP_CONFIG.adProductDaysToNeedAttention;
}
