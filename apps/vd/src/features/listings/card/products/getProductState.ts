import { ProductTypes } from '@vd/base/constants/productCodes';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import { DOWN_PRICE_LEVELS, UP_PRICE_LEVELS } from '@vd/domain/listing/listingCardConstants';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import {
  getCreditsRequired,
  getDiscountPercentage,
  getProductDiscountUntil,
  getProductOriginalCharge,
} from '@vd/domain/listing/products/prices';

export interface ProductState {
  product: AdProduct;
  charges?: ManagedListing['charges'];
  discountEndDates?: ManagedListing['discountEndDates'];
  chargesInfo?: ManagedListing['pricingInfo'];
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

/** What the product costs, and what it cost before a discount that still holds. */
export function getPrice({ product, charges, chargesInfo, discountEndDates }: ProductState) {
  const price = getCreditsRequired({ charges, pricingInfo: chargesInfo }, product) ?? 0;
  // Each repost is paid when it takes place, also those that the agent has planned.
  const isPaid = product.isActive && product.productType !== ProductTypes.AutoRepost;
  if (isPaid) return { price: product.creditsCharged ?? price };

  const isOver =
    !!discountEndDates?.[product.productType] &&
    getProductDiscountUntil(discountEndDates, product) === 0;
  return isOver || !getDiscountPercentage(charges, product)
    ? { price }
    : { price, priceBefore: getProductOriginalCharge(charges, product) };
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
  if (isDisabled || !level) return undefined;
  if (UP_PRICE_LEVELS.includes(level)) return 'up';
  return DOWN_PRICE_LEVELS.includes(level) ? 'down' : undefined;
}
