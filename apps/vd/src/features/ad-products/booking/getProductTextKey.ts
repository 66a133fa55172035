import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';

/** By which the texts about a product are known. Both kinds of Lumeno have the same. */
export const getProductTextKey = (productType: ProductType) =>
  productType === ProductTypes.RankedLumeno ? ProductTypes.Lumeno : productType;
