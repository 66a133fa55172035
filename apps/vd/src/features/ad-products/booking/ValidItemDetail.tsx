import { CountdownTicker } from '@vd/features/listings/card/products/CountdownTicker';
import { IconDeskora } from '@vd/kit/icon-font';
import { Loader } from '@vd/kit/loader';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAdProductStyles } from '../styles';

export interface ValidItemDetailProps {
  id: string;
  iconName: IconName;
  titleLeft: string;
  titleRight: string;
  /** In smaller letters. */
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
          <Text type={showLite ? Text.types.BodyRegular3 : Text.types.BodyRegular2}>
            {`${titleLeft}: `}
          </Text>
          {isDataLoading ? (
            <Loader size="small" />
          ) : (
            <Text type={showLite ? Text.types.BodyBold3 : Text.types.BodyBold2}>
              {isDiscounted && (
                <>
                  <Text style={styles.originalCharge}>{originalActivationCharge}</Text>{' '}
                </>
              )}
              {titleRight}
              {isDiscounted && <Text style={styles.discount}>{`  -${discount}%`}</Text>}
            </Text>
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
