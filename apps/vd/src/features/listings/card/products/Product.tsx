import type { IconName } from '@vd/base/constants/Icons';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import { getProductCharge } from '@vd/domain/listing/products/prices';
import {
  getProductDisplayedNameId,
  getProductTextKey,
  mapAdProduct,
  ZIPPON_PRO_STATUS,
  type ZipponProStatus,
} from '@vd/domain/listing/products/productConfig';
import { ACoin } from '@vd/kit/artwork/coins/ACoin';
import { EllipseGradientGreen } from '@vd/kit/artwork/products/EllipseGradientGreen';
import { EllipseGradientOrange } from '@vd/kit/artwork/products/EllipseGradientOrange';
import { EllipseGradientRainbow } from '@vd/kit/artwork/products/EllipseGradientRainbow';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { getBadge, getPrice, getPriceChange, type ProductState } from './getProductState';

const { icons } = IconDeskora;
const glyphs: Partial<Record<ProductType, IconName>> = {
  [ProductTypes.Repost]: icons.Change,
  [ProductTypes.AutoRepost]: icons.Calendar,
  [ProductTypes.Lumeno]: icons.Lumeno,
  [ProductTypes.RankedLumeno]: icons.Lumeno,
  [ProductTypes.Zippon]: icons.Zippon,
  [ProductTypes.ZipponPro]: icons.ZipponPro,
};

export interface ProductProps extends ProductPriceProps {
  id?: string;
  onPress?: (product: AdProduct) => void;
  onDisabledProductPress?: (product: AdProduct) => void;
  /** Called when Zippon Pro is shown, and when its state changes. */
  onZipponProImpression?: (status: ZipponProStatus) => void;
}

/** A paid product of a listing: running, or on offer. */
export function Product({
  id,
  onPress,
  onDisabledProductPress,
  onZipponProImpression,
  ...state
}: ProductProps) {
  const { product, isDisabled, isLocked, isInsufficientCredits, slotNotificationsOn } = state;
  const { productType, isActive } = product;
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();
  const badge = getBadge(state);
  const name = getProductDisplayedNameId(
    mapAdProduct(getProductTextKey(productType)),
    getProductCharge(state.charges, product),
  );

  const isZipponPro = productType === ProductTypes.ZipponPro;
  const status = slotNotificationsOn ? ZIPPON_PRO_STATUS.NOTIFY : ZIPPON_PRO_STATUS.AVAILABLE;
  const zipponProStatus = isZipponPro && (isLocked ? ZIPPON_PRO_STATUS.LOCKED : status);
  const report = useEffectEvent((shown: ZipponProStatus) => onZipponProImpression?.(shown));
  useEffect(() => {
    if (zipponProStatus) report(zipponProStatus);
  }, [zipponProStatus]);

  // A product that cannot be paid again will not go on.
  const Ring = isInsufficientCredits ? EllipseGradientOrange : EllipseGradientGreen;
  return (
    <Touchable
      id={id}
      accessibilityRole="button"
      onPress={() => (isDisabled ? onDisabledProductPress : onPress)?.(product)}
      style={[productTile.container, isDisabled && productTile.disabled]}
    >
      <View style={productTile.iconContainer}>
        {isActive && (
          <View style={productTile.ring}>
            {isZipponPro ? <EllipseGradientRainbow /> : <Ring />}
          </View>
        )}
        <IconDeskora name={glyphs[productType] ?? icons.Boost} style={productTile.icon} />
      </View>
      <View style={productTile.texts}>
        <View style={productTile.row}>
          <Text type={Text.types.BodyBold3} numberOfLines={2}>
            {name && formatMessage({ id: name })}
          </Text>
          {badge && (
            <ProductBadge
              badge={badge}
              slots={product.slotsLeft ?? 0}
              isDiscounted={!isDisabled && !!product.slotsLeft && !!getPrice(state).priceBefore}
            />
          )}
        </View>
        <ProductPrice {...state} />
      </View>
    </Touchable>
  );
}

const distances = { up: 3, down: -3 };
const bobbing = {
  animationDuration: '600ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

interface ProductPriceProps extends ProductState {
  /** Takes the place of the price. */
  description?: string;
  creditsId?: string;
  isInsufficientCredits?: boolean;
  isPaused?: boolean;
  /** The agent will be told when a slot of Zippon Pro frees up. */
  slotNotificationsOn?: boolean;
}

/** The line below a product's name: what it costs, or why it does not run. */
function ProductPrice(state: ProductPriceProps) {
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
  const credits = formatMessage(
    { id: localeSingularOrMultiple('ad_credit', price) },
    { credit: price },
  );
  return (
    <View style={productTile.row}>
      {isDiscounted && (
        <Text aria-hidden type={Text.types.CaptionSmall} style={productTile.priceBefore}>
          {priceBefore}
        </Text>
      )}
      <View
        role="img"
        aria-label={
          isDiscounted
            ? formatMessage({ id: 'kit.price.reduced' }, { price: credits, before: priceBefore })
            : credits
        }
        style={productTile.price}
      >
        <ACoin width={14} height={14} viewBox="0 0 24 24" />
        <Text
          id={creditsId}
          type={Text.types.BodyBold3}
          style={[
            isDiscounted && productTile.discountPrice,
            isInsufficientCredits && productTile.insufficient,
          ]}
        >
          {price}
        </Text>
      </View>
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

function ProductBadge({ badge, slots, isDiscounted }: ProductBadgeProps) {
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
