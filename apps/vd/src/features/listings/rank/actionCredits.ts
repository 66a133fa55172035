import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { findProduct, isProductActive } from '@vd/domain/listing/facts/findProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getCreditsRequired } from '@vd/domain/listing/products/prices';
import { ACTIONS, type RankAction } from './ACTIONS';

interface ActionOnListing {
  item: ManagedListing;
  action: RankAction;
}

const { BoostV2, Repost, Zippon } = ProductTypes;

const productTypes: Partial<Record<RankAction, ProductType>> = {
  [ACTIONS.REPOST]: Repost,
  [ACTIONS.ZIPPON]: Zippon,
};

/** What the action buys, as reports name it; nothing for what is not paid with ad credits. */
export function getCreditProduct({ item, action }: ActionOnListing) {
  if (action === ACTIONS.ZIPPON) return 'Zippon';
  if (action !== ACTIONS.REPOST) return undefined;
  if (isProductActive(item, Zippon)) return 'Zippon-Repost';
  return isProductActive(item, BoostV2) ? 'Boost-Repost' : 'Repost';
}

/** The ad credits that the action will take. */
export function getExpectedCredit({ item, action }: ActionOnListing) {
  const type = productTypes[action];
  const product = type && findProduct(item, type);
  return product && !product.isActive ? (getCreditsRequired(item, product) ?? 0) : 0;
}
