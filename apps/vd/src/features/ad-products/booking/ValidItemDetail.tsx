import type { IconName } from '@vd/base/constants/Icons';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { CountdownTicker } from '@vd/kit/CountdownTicker';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { ReducedPrice } from '@vd/kit/ReducedPrice';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface ValidItemDetailProps {
  id: string;
  iconName: IconName;
  titleLeft: string;
  titleRight: string;
  /** With a smaller icon. */
  showLite?: boolean;
  subtitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The value is not known yet. */
  isDataLoading?: boolean;
  /** In credits, without the discount. */
  originalActivationCharge?: number;
  /** In per cent. */
  discount?: number;
  /** The seconds for which it still holds. */
  discountUntil?: number;
}

/** A fact about a product and its price, on a line. */
export function ValidItemDetail({
  id,
  iconName,
  titleLeft,
  titleRight,
  showLite,
  subtitle,
  subTitleStyle,
  containerStyle,
  isDataLoading,
  originalActivationCharge,
  discount = 0,
  discountUntil = 0,
}: ValidItemDetailProps) {
  const { detailItem: styles } = useAdProductStyles();
  const isDiscounted = discount > 0 && !!originalActivationCharge;
  return (
    <View style={[styles.container, containerStyle]} {...injectViewId(id)}>
      <IconDeskora name={iconName} style={showLite ? styles.liteIcon : styles.icon} />
      <View style={styles.texts}>
        <View style={styles.titles}>
          <Text type={Text.types.BodyRegular2}>{`${titleLeft}: `}</Text>
          {isDataLoading ? (
            <Loader size="small" />
          ) : (
            <ReducedPrice
              type={Text.types.BodyBold2}
              price={titleRight}
              before={isDiscounted && originalActivationCharge}
            >
              {isDiscounted && <Text style={styles.discount}>{`  -${discount}%`}</Text>}
            </ReducedPrice>
          )}
        </View>
        {!!subtitle && (
          <Text type={Text.types.Caption} style={subTitleStyle}>
            {subtitle}
          </Text>
        )}
        {isDiscounted && discountUntil > 0 && (
          <CountdownTicker until={discountUntil} textStyle={styles.discount} />
        )}
      </View>
    </View>
  );
}
