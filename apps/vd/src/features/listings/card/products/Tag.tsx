import { mapAdProduct } from '@vd/features/ad-products/adProducts';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { ProductType } from '@vd/shell/constants/productCodes';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useCardStyles } from '../styles';

export interface TagProps {
  id?: string;
  productType: ProductType;
  isActive?: boolean;
  isPaused?: boolean;
  isNeedsAttention?: boolean;
  isInsufficientCredits?: boolean;
}

/** Names a product that runs on a listing, in the colour of how it stands. */
export function Tag({
  id,
  productType,
  isActive,
  isPaused,
  isNeedsAttention,
  isInsufficientCredits,
}: TagProps) {
  const { productTag } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { nameStrResId } = mapAdProduct(productType);
  if (!nameStrResId) return null;
  const isInNeed = isNeedsAttention || isInsufficientCredits;
  const isStopped = isPaused || !isActive;
  return (
    <View
      style={[
        productTag.container,
        isInNeed && productTag.needsAttention,
        isStopped && productTag.paused,
      ]}
      {...injectViewId(id)}
    >
      <Text
        type={Text.types.Tag}
        style={[
          productTag.title,
          isInNeed && productTag.needsAttentionTitle,
          isStopped && productTag.pausedTitle,
        ]}
      >
        {formatMessage({ id: nameStrResId })}
      </Text>
    </View>
  );
}
