import type { ProductType } from '@vd/base/constants/productCodes';
import type { ManagedListing } from '../ManagedListing';

export const findProduct = ({ products }: Pick<ManagedListing, 'products'>, type: ProductType) =>
  products?.find(({ productType }) => productType === type);

export const isProductActive = (listing: Pick<ManagedListing, 'products'>, type: ProductType) =>
  !!findProduct(listing, type)?.isActive;
