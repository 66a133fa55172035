import { ColumnsLayout } from '@vd/kit/layouts';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { CardContext } from '../CardContext';
import { ProductChip } from '../products/ProductChip';
import { useCardStyles } from '../styles';

interface DetailsViewProps {
  card: CardContext;
  /** Stands behind the products. */
  promoteBlock?: ReactNode;
}

/** The paid products of a listing in two columns. */
export function DetailsView({ card, promoteBlock }: DetailsViewProps) {
  const { listingCardExpandedNew: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { products = [] } = card.item;
  if (products.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text type={Text.types.BodyBold3}>
        {formatMessage({ id: 'ad_product.description.no_rank' })}
      </Text>
      <ColumnsLayout>
        {products.map((product) => (
          <ProductChip key={product.productType} card={card} product={product} />
        ))}
        {promoteBlock}
      </ColumnsLayout>
    </View>
  );
}
