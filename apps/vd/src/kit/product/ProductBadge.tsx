import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { getBadge } from './getProductState';

interface ProductBadgeProps {
  badge: NonNullable<ReturnType<typeof getBadge>>;
  slots: number;
  isDiscounted?: boolean;
}

const slotColors = [
  'rgba(71, 253, 101, 0.3)',
  'rgba(94, 127, 255, 0.2)',
  'rgba(255, 105, 207, 0.3)',
] as const;

export function ProductBadge({ badge, slots, isDiscounted }: ProductBadgeProps) {
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();

  if (badge === 'slots') {
    const id = localeSingularOrMultiple('kit.product.slots', slots);
    return (
      <LinearGradient
        colors={slotColors}
        start={{ x: 0, y: 0 }}
        // Steep enough for the low tag to show all colours.
        end={{ x: 0.12, y: 2 }}
        style={[productTile.badge, isDiscounted && productTile.discountBadge]}
      >
        <Text type={Text.types.CaptionTinyDark}>{formatMessage({ id }, { slots })}</Text>
      </LinearGradient>
    );
  }
  if (badge === 'recommended') {
    return <IconDeskora name={IconDeskora.icons.Like} style={productTile.recommendedIcon} />;
  }
  return (
    <View style={[productTile.badge, productTile[badge]]}>
      <Text type={Text.types.CaptionTinyDark}>
        {formatMessage({ id: badge === 'new' ? 'common.new' : 'kit.product.auto' })}
      </Text>
    </View>
  );
}
