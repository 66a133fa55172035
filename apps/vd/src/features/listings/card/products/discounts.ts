import { mapAdProduct, UNABLE_COEXIST_WITH_ZIPPON } from '@vd/features/ad-products/adProducts';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { getSecondsUntilEndOfDate } from '@vd/shell/utilities/dates';
import { type AdProduct, getProductCharge, type ManagedListing } from '../../model';
import { isProductActive } from '../facts/findProduct';
import { getProductDisplayedNameId } from './productNames';

type Charges = ManagedListing['charges'];

/** How much less the product costs than usual, in per cent. */
export function getDiscountPercentage(charges: Charges, product: AdProduct) {
  const charge = getProductCharge(charges, product);
  const usual = charges?.[mapAdProduct(product.productType).originalChargesKey ?? ''];
  return usual && charge !== undefined && charge < usual
    ? Math.round((1 - charge / usual) * 100)
    : 0;
}

/** The products that the agent could book for less than usual. */
export function getDiscountProducts(charges: Charges, products: AdProduct[] = []) {
  const isZipponActive = isProductActive({ products }, ProductTypes.Zippon);
  return products.flatMap((product) => {
    const { productType, isActive } = product;
    const discount = getDiscountPercentage(charges, product);
    const isOutdone = isZipponActive && UNABLE_COEXIST_WITH_ZIPPON.includes(productType);
    if (!discount || isActive || isOutdone || productType === ProductTypes.AutoRepost) return [];
    const charge = getProductCharge(charges, product);
    const labelId = getProductDisplayedNameId(mapAdProduct(productType), charge);
    return [{ ...product, discount, labelId }];
  });
}

/** The seconds until the product costs as much as usual again; 0 when that has no date. */
export const getProductDiscountUntil = (
  discountEndDates: ManagedListing['discountEndDates'],
  { productType }: AdProduct,
) => {
  const end = discountEndDates?.[productType];
  return end ? Math.max(0, getSecondsUntilEndOfDate(end.slice(0, 10))) : 0;
};
