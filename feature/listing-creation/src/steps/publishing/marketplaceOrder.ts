import { Config } from '@core/env';
import { getMarketplaceOrder } from '../../data/portals';

/** A new list in the order of the portals. What belongs to none comes last. */
export function sortByAppMarketplaceOrder<T>(items: readonly T[], keyOf: (item: T) => string) {
  const order: string[] = getMarketplaceOrder(Config.BUILD_PROFILE);
  const placeOf = (item: T) => {
    const place = order.indexOf(keyOf(item));
    return place < 0 ? Number.MAX_SAFE_INTEGER : place;
  };
  return [...items].sort((one, other) => placeOf(one) - placeOf(other));
}
