import { ProductTypes } from '@vd/base/constants/productCodes';

interface Listing {
  products?: { productType: string; autoRepostId?: number }[];
}

/** The schedule by which a listing is reposted, if it has one. */
export const getAutoRepostId = ({ products = [] }: Listing) =>
  products.find(({ productType }) => productType === ProductTypes.AutoRepost)?.autoRepostId;
