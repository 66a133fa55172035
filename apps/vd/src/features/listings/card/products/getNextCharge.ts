import { ProductTypes } from '@vd/shell/constants/productCodes';
import type { AdProduct, ManagedListing } from '../../model';

/** The credits that a product takes the next time. An automatic repost pays for each repost. */
export const getNextCharge = (
  { charges }: Pick<ManagedListing, 'charges'>,
  { productType }: AdProduct,
) => charges?.[productType === ProductTypes.AutoRepost ? ProductTypes.Repost : productType];
