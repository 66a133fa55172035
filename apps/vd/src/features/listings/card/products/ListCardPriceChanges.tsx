import { UNABLE_COEXIST_WITH_ZIPPON } from '@vd/features/ad-products/adProducts';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { View } from 'react-native';
import type { ManagedListing } from '../../model';
import { isProductActive } from '../facts/findProduct';
import { DOWN_PRICE_LEVELS, UP_PRICE_LEVELS } from '../listingCardConstants';
import { useCardStyles } from '../styles';
import { ListCardPriceChange } from './ListCardPriceChange';

/** The products on offer whose prices have changed, and whether they have gone up. */
export function getPriceChanges(listing: ManagedListing) {
  const { products = [], pricingInfo } = listing;
  const isZipponActive = isProductActive(listing, ProductTypes.Zippon);
  return products.flatMap((product) => {
    const { productType, isActive } = product;
    const level = pricingInfo?.[productType]?.level ?? '';
    const isPriceUp = UP_PRICE_LEVELS.includes(level);
    const isChanged = isPriceUp || DOWN_PRICE_LEVELS.includes(level);
    const isOutdone = isZipponActive && UNABLE_COEXIST_WITH_ZIPPON.includes(productType);
    return isChanged && !isActive && !isOutdone ? [{ product, isPriceUp }] : [];
  });
}

/** Names the products that have become dearer or cheaper. */
export function ListCardPriceChanges({ listing }: { listing: ManagedListing }) {
  const { priceChange } = useCardStyles();
  const changes = getPriceChanges(listing);
  if (changes.length === 0) return null;
  return (
    <View style={priceChange.line}>
      {changes.map((change) => (
        <ListCardPriceChange
          key={change.product.productType}
          charges={listing.charges}
          {...change}
        />
      ))}
    </View>
  );
}
