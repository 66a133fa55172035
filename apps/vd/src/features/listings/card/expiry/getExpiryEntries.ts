import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import dayjs from 'dayjs';
import type { ManagedListing } from '../../model';
import { LIST_PRODUCT_EXPIRY_ORDER } from '../listingCardConstants';

const getIgnoredTypes = (): ProductType[] =>
  Config.COUNTRY === Countries.Sg
    ? [ProductTypes.Repost, ProductTypes.Zippon]
    : [ProductTypes.Zippon];

/** The listing's products that have ended, and its last repost, each with its moment in seconds. */
export function getExpiryEntries({ latestProducts = [], dates }: ManagedListing) {
  const ended = latestProducts
    .filter(({ isActive }) => !isActive)
    .map(({ productType, endDate }) => ({ productType, time: dayjs(endDate).unix() }));
  const lastPosted = dates?.lastPosted?.unix;
  const entries = lastPosted
    ? [...ended, { productType: ProductTypes.Repost, time: lastPosted }]
    : ended;
  const ignored = getIgnoredTypes();
  const placeOf = (entry: { productType: ProductType }) =>
    LIST_PRODUCT_EXPIRY_ORDER.indexOf(entry.productType);
  return entries
    .filter(({ productType }) => !ignored.includes(productType))
    .sort((one, other) => placeOf(one) - placeOf(other));
}
