import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { getPrice, getPriceChange, type ProductState } from './getProductState';

const distances = { up: 3, down: -3 };
const bobbing = {
  animationDuration: '600ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

export interface ProductPriceProps extends ProductState {
  /** Takes the place of the price. */
  description?: string;
  creditsId?: string;
  isInsufficientCredits?: boolean;
  isPaused?: boolean;
  /** The agent will be told when a slot of Zippon Pro frees up. */
  slotNotificationsOn?: boolean;
}

/** The line below a product's name: what it costs, or why it does not run. */
export function ProductPrice(state: ProductPriceProps) {
  const { product, description, creditsId, isInsufficientCredits, isPaused, isDisabled } = state;
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();
  const { price, priceBefore } = getPrice(state);
  const change = getPriceChange(state);

  const isSoldOut =
    product.productType === ProductTypes.ZipponPro && !product.isActive && product.slotsLeft === 0;
  const notice =
    description ||
    (isPaused && formatMessage({ id: 'kit.product.paused' })) ||
    (isSoldOut &&
      formatMessage({
        id: state.slotNotificationsOn ? 'zippon-pro.notifications.on' : 'zippon-pro.notify_me',
      }));
  if (notice) return <Text type={Text.types.CaptionSmall}>{notice}</Text>;

  const isDiscounted = priceBefore !== undefined && !isDisabled;
  return (
    <View style={productTile.row}>
      <Text
        id={creditsId}
        type={Text.types.CaptionSmall}
        style={[
          isDiscounted && productTile.discountPrice,
          isInsufficientCredits && productTile.insufficient,
        ]}
      >
        {isDiscounted && (
          <Text type={Text.types.CaptionSmall} style={productTile.priceBefore}>
            {priceBefore}
          </Text>
        )}
        {isDiscounted && ' '}
        {formatMessage({ id: localeSingularOrMultiple('ad_credit', price) }, { credit: price })}
      </Text>
      {change && (
        <Animated.View
          style={{
            ...bobbing,
            animationName: { to: { transform: [{ translateY: distances[change] }] } },
          }}
        >
          <IconDeskora
            name={IconDeskora.icons[change === 'up' ? 'DoubleArrowUp' : 'DoubleArrowDown']}
            style={productTile.arrow}
          />
        </Animated.View>
      )}
    </View>
  );
}
