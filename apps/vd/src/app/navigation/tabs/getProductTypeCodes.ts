import { AdProductTypeCodes } from '@vd/base/constants/productCodes';

const codes = new Map<unknown, string>([
  ['isRankedLumeno', AdProductTypeCodes.RankedLumeno],
  ['isSuperBoosted', AdProductTypeCodes.SuperBoost],
  ['isPromotedListing', AdProductTypeCodes.PromotedListing],
  ['isZippon', AdProductTypeCodes.Zippon],
  ['isLumeno', AdProductTypeCodes.Lumeno],
]);

/** The ad product by which listings are filtered. Of several flags in a link the first one counts. */
export function getProductTypeCodes(products: unknown, isUnified: boolean) {
  const flag = Array.isArray(products) ? products[0] : products;
  if (flag === 'isBoosted')
    return isUnified ? AdProductTypeCodes.Boost : AdProductTypeCodes.BoostV2;
  return codes.get(flag) ?? '';
}
