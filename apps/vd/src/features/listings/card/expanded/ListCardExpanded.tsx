import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { AdProduct } from '../../model';
import type { CardContext } from '../CardContext';
import { ProductChip } from '../products/ProductChip';
import { useCardStyles } from '../styles';

/** The last product is the newest one: it moves up to the second place. */
export function getStripOrder(products: AdProduct[]) {
  const [first, ...others] = products;
  const last = others.pop();
  return first ? [first, ...(last ? [last] : []), ...others] : [];
}

interface ListCardExpandedProps {
  card: CardContext;
  /** Stands before the products. */
  promoteBlock?: ReactNode;
}

/** The paid products of a listing on a strip. */
export function ListCardExpanded({ card, promoteBlock }: ListCardExpandedProps) {
  const { listingCardExpanded: styles } = useCardStyles();
  const { products = [], charges } = card.item;
  if (products.length === 0) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      {...injectViewId('listing-card-expanded-products-scroll-container')}
    >
      {promoteBlock}
      {promoteBlock && <Text type={Text.types.BodyBold2}>+</Text>}
      {charges &&
        getStripOrder(products).map((product) => (
          <ProductChip key={product.productType} card={card} product={product} />
        ))}
    </ScrollView>
  );
}
