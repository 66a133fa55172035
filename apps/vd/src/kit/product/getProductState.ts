import { Config } from '@core/env';
import { AD_PRODUCTS_CONFIG } from '@vd/features/ad-products/adProducts';
import type { AdProduct } from '@vd/features/listings/model/ad-products/AdProduct';
import { getProductCharge } from '@vd/features/listings/model/ad-products/getProductCharge';
import type { ManagedListing } from '@vd/features/listings/model/ManagedListing';
import type { ListingPriceLevel } from '@vd/shell/constants/listingCodes';
import { ProductTypes } from '@vd/shell/constants/productCodes';

export interface ProductState {
  product: AdProduct;
  charges?: ManagedListing['charges'];
  discountEndDates?: ManagedListing['discountEndDates'];
  /** Given only while price changes are shown. */
  priceInfo?: ManagedListing['pricingInfo'] | null;
  productSlotCount?: ManagedListing['productSlotCount'];
  isAuto?: boolean;
  isDisabled?: boolean;
  isNew?: boolean;
  isRecommended?: boolean;
  /** Zippon Pro is not part of the agent's package. */
  isLocked?: boolean;
}

const arrows: Record<ListingPriceLevel, 'up' | 'down'> = {
  'very-low': 'down',
  low: 'down',
  high: 'up',
  'very-high': 'up',
};

/** What the product costs, and what it cost before a discount that still holds. */
export function getPrice({ product, charges, discountEndDates }: ProductState) {
  const price = getProductCharge(charges, product) ?? 0;
  if (product.isActive) return { price: product.creditsCharged ?? price };

  const configs = Object.values(AD_PRODUCTS_CONFIG[Config.COUNTRY]);
  const config = configs.find(({ type }) => type === product.productType);
  const original = charges?.[config?.originalChargesKey ?? ''] ?? 0;
  const end = discountEndDates?.[product.productType];
  const isDiscounted = original > price && !(end && Date.parse(end) < Date.now());
  return { price, priceBefore: isDiscounted ? original : undefined };
}

/** The one mark that a tile carries beside its name, if any. */
export function getBadge(state: ProductState) {
  const { product, productSlotCount, isAuto, isDisabled, isNew, isRecommended, isLocked } = state;
  const isZipponPro = product.productType === ProductTypes.ZipponPro;
  const isBookedByHand = product.isActive && !isAuto;

  if (isNew) return 'new';
  if (
    isZipponPro &&
    !isLocked &&
    !isBookedByHand &&
    productSlotCount?.[ProductTypes.ZipponPro] !== undefined
  ) {
    return 'slots';
  }
  if (isRecommended) return 'recommended';
  return isAuto && !isDisabled ? 'auto' : undefined;
}

/** Where the price of a product has gone. */
export function getPriceChange({ product, priceInfo, isDisabled }: ProductState) {
  const level = priceInfo?.[product.productType]?.level;
  return isDisabled || !level ? undefined : arrows[level];
}
