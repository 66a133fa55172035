import { getProductDisplayedNameId, mapAdProduct } from '@vd/features/ad-products/adProducts';
import { getProductCharge } from '@vd/features/ad-products/prices';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import type { AdProduct, ManagedListing } from '../../model';
import { useCardStyles } from '../styles';

export interface ListCardPriceChangeProps {
  product: AdProduct;
  isPriceUp: boolean;
  charges: ManagedListing['charges'];
}

/** Says that a product has become dearer or cheaper. */
export function ListCardPriceChange({ product, isPriceUp, charges }: ListCardPriceChangeProps) {
  const { priceChange } = useCardStyles();
  const { formatMessage } = useLocalize();
  const id = getProductDisplayedNameId(
    mapAdProduct(product.productType),
    getProductCharge(charges, product),
  );
  if (!id) return null;
  const look = isPriceUp ? priceChange.up : priceChange.down;
  return (
    <View style={priceChange.container}>
      <IconDeskora
        name={IconDeskora.icons[isPriceUp ? 'DoubleArrowUp' : 'DoubleArrowDown']}
        style={[priceChange.icon, look]}
      />
      <Text type={Text.types.CaptionTiny} style={[priceChange.title, look]}>
        {formatMessage({ id })}
      </Text>
    </View>
  );
}
