import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { EmptyStar } from '@vd/kit/artwork/ratings/EmptyStar';
import { FullStar } from '@vd/kit/artwork/ratings/FullStar';
import { HalfStar } from '@vd/kit/artwork/ratings/HalfStar';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getStars } from './getStars';

const drawings = { filled: FullStar, partial: HalfStar, empty: EmptyStar };

export interface RatingStarViewProps {
  rating?: number;
  starSize?: number;
  /** Before every star but the first. */
  leftSpacing?: number;
  subText?: string;
  /** Where the stars are shown. */
  locationdTestId?: string;
  style?: StyleProp<ViewStyle>;
  subTextContainerStyle?: StyleProp<ViewStyle>;
  subTextStyle?: StyleProp<TextStyle>;
}

/** A rating as five stars. */
export function RatingStarView({
  rating,
  starSize = 30,
  leftSpacing,
  subText,
  locationdTestId = 'default',
  style,
  subTextContainerStyle,
  subTextStyle,
}: RatingStarViewProps) {
  const { ratingStarViewStyle } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View
      role="img"
      aria-label={formatMessage({ id: 'kit.rating' }, { rating: rating || 0 })}
      style={[ratingStarViewStyle.container, style]}
      {...injectViewId(`rating-view-${locationdTestId}`)}
    >
      {getStars(rating).map((kind, index) => {
        const Star = drawings[kind];
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
            key={index}
            style={index > 0 && { marginLeft: leftSpacing }}
            {...injectViewId(`rating-star-${locationdTestId}-${kind}`)}
          >
            <Star size={starSize} viewBox="0 0 10 10" />
          </View>
        );
      })}
      {!!subText && (
        <View
          style={[ratingStarViewStyle.subTextContainer, subTextContainerStyle]}
          {...injectViewId(`rating-sub-text-${locationdTestId}`)}
        >
          <Text type={Text.types.Caption} style={subTextStyle}>
            {subText}
          </Text>
        </View>
      )}
    </View>
  );
}
