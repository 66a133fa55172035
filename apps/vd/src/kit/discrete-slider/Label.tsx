/*
 * Draws a bubble with a title, and below it a small pointer, both moved on the UI thread by the
 * marker's shared position. The pointer goes exactly where the marker is, while the place of the
 * bubble also depends on the slider's width, the length of the title and the coin. A feature flag
 * picks which of two coins is drawn, and withIcon decides whether there is one.
 */
import { ACoinCrest } from '@vd/artwork/coins/ACoinCrest';
import { CreditCoinCrest } from '@vd/artwork/coins/CreditCoinCrest';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getLabelLeft, getLabelWidth } from './sliderGeometry';

export interface LabelProps {
  id: string;
  title: string;
  oneMarkerLeftPosition: SharedValue<number>;
  sliderWidth: number;
  /** Shows the coin that the agent pays with. */
  withIcon?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

/** The bubble over the marker, with the value that it stands at. */
export const Label = observer(
  ({ id, title, oneMarkerLeftPosition, sliderWidth, withIcon, labelStyle }: LabelProps) => {
    const { discreteSliderLabel } = useTheme();
    const { data: flags } = useStore().features;
    const Coin = flags['promoted-listing-adcredits'] ? ACoinCrest : CreditCoinCrest;
    // Taken out of the title so that the animated style captures a number. The bubble's width is
    // reckoned from this count of characters, not measured.
    const { length } = title;

    // The length and withIcon given here must be those given to getLabelWidth below, or the bubble
    // would be placed for another width than it has.
    const bubble = useAnimatedStyle(() => ({
      transform: [
        { translateX: getLabelLeft(oneMarkerLeftPosition.value, sliderWidth, length, withIcon) },
      ],
    }));
    const pointer = useAnimatedStyle(() => ({
      transform: [{ translateX: oneMarkerLeftPosition.value }],
    }));

    return (
      <View
        {...injectViewId('discrete-slider-label-container')}
        style={[discreteSliderLabel.container, styles.container]}
      >
        <Animated.View
          {...injectViewId('discrete-slider-label-view')}
          style={[
            discreteSliderLabel.label,
            styles.label,
            { minWidth: getLabelWidth(length, withIcon) },
            bubble,
          ]}
        >
          {withIcon && <Coin />}
          {!!title && (
            <Text
              id={`${id}-${title.toLowerCase().replace(' ', '-')}`}
              numberOfLines={1}
              style={[discreteSliderLabel.text, labelStyle]}
            >
              {title}
            </Text>
          )}
        </Animated.View>
        <Animated.View style={[discreteSliderLabel.pointer, styles.pointer, pointer]} />
      </View>
    );
  },
);
// The component given to observer is an arrow function without a name, so developer tools get one
// here.
Label.displayName = 'Label';

/**
 * The container starts at the left edge, from which both shifts are counted. The pointer is a
 * triangle made of borders, 5 + 5 = 10 wide, and its margin of -5 puts the middle on the marker's
 * position.
 */
const styles = StyleSheet.create({
  container: { left: 0, alignItems: 'flex-start' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 4,
  },
  pointer: {
    marginLeft: -5,
    borderTopWidth: 6,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
