/*
 * Offers a single marker over named steps or a range of amounts, and reports the choice when the
 * marker is let go. DiscreteSlider measures its width, then gives Slider that width together with
 * the texts and the steps. Slider draws Bubble as its label, and a context carries to it what
 * Slider's label props don't hold. The bubble's place follows the marker's shared position on the
 * UI thread, while its title is rendered again when the value changes. One feature flag from the
 * store sets both the decimals and the coin.
 */
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { ACoinCrest } from '@vd/kit/artwork/coins/ACoinCrest';
import { CreditCoinCrest } from '@vd/kit/artwork/coins/CreditCoinCrest';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { createContext, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { SliderLabelProps } from './DefaultLabel';
import { Slider } from './Slider';
import type { SliderStep } from './StepMarker';
import { getLabelLeft, getLabelWidth } from './sliderGeometry';

interface Step extends SliderStep {
  label?: string;
}

export interface DiscreteSliderProps<Entry extends Step> {
  id: string;
  /** What is chosen, for a screen reader. */
  label?: string;
  /** The steps, if they have names: the slider then runs over their places. */
  data?: readonly Entry[];
  /**
   * With `data` this is the index of an entry, otherwise the amount itself.
   */
  values: readonly [number];
  /**
   * Leave it at 0 with `data`: the names under the track are taken by their order from the start,
   * but the title and the reported entry by value.
   */
  min?: number;
  max: number;
  /** Called when the marker is let go. */
  onValueChanged: (value: number, entry?: Entry) => void;
  withLabelIcon?: boolean;
  displayStartEndLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Lets the agent choose a value by dragging, with the value in a bubble over the finger. */
export const DiscreteSlider = observer(
  <Entry extends Step>({
    id,
    label,
    data,
    values,
    min = 0,
    max,
    onValueChanged,
    withLabelIcon = false,
    displayStartEndLabel = false,
    style,
  }: DiscreteSliderProps<Entry>) => {
    // Zero until the first layout, and Slider waits for it because marker positions are px of this
    // width. A later layout of width 0 keeps the old one, so the slider stays mounted.
    const [width, setWidth] = useState(0);
    // Read inside an observer, so a change of the flags in an observable store draws the slider
    // again.
    const { data: flags } = useStore().features;
    const adCreditsEnabled = !!flags['promoted-listing-adcredits'];
    // Serves the bubble and the screen reader alike. Without `data`, 7 reads "7.00", or "7" with
    // the flag on; with it, an entry's `label` goes before its `stepLabel`, and a value without an
    // entry gives an empty title.
    const getTitle = (value: number) => {
      if (!data) return value.toFixed(adCreditsEnabled ? 0 : 2);
      return data[value]?.label ?? data[value]?.stepLabel ?? '';
    };

    return (
      <View style={[styles.box, style]}>
        <View
          // On a page that is hidden it has none.
          onLayout={({ nativeEvent }) => setWidth((known) => nativeEvent.layout.width || known)}
        >
          <BubbleContext value={{ id, sliderWidth: width, withIcon: withLabelIcon, getTitle }}>
            {width > 0 && (
              <Slider
                testID={id}
                label={label}
                values={values}
                min={min}
                max={max}
                sliderLength={width}
                onValuesChangeFinish={([value = min]) => onValueChanged(value, data?.[value])}
                getValueText={getTitle}
                customLabel={Bubble}
                enableLabel
                enableSliderClick
                smoothSnapped
                showSteps
                showStepMarkers={!!data}
                stepsAs={data ?? []}
                displayStartEndLabel={displayStartEndLabel}
                adCreditsEnabled={adCreditsEnabled}
              />
            )}
          </BubbleContext>
        </View>
      </View>
    );
  },
);

/**
 * Lets Bubble remain one component for good. A component created during render would be a new type
 * each time, and React would mount the label afresh.
 */
const BubbleContext = createContext({
  id: '',
  sliderWidth: 0,
  withIcon: false,
  getTitle: String as (value: number) => string,
});

function Bubble({ oneMarkerValue, oneMarkerLeftPosition }: SliderLabelProps) {
  const { getTitle, ...bubble } = useContext(BubbleContext);
  // Both label props are optional, and without a value or a position there is nothing to point at.
  if (oneMarkerValue === undefined || !oneMarkerLeftPosition) return null;
  return (
    <Label
      {...bubble}
      title={getTitle(oneMarkerValue)}
      oneMarkerLeftPosition={oneMarkerLeftPosition}
    />
  );
}

/**
 * The width is measured inside this padding, so the 16 px at each side are not part of the track.
 */
const styles = StyleSheet.create({
  // Room for the bubble above and the names of the steps below.
  box: { paddingTop: 32, paddingBottom: 20, paddingHorizontal: 16 },
});

interface LabelProps {
  id: string;
  title: string;
  /**
   * Passed on as a shared value and read in the animated styles alone, so a drag between two steps
   * renders nothing.
   */
  oneMarkerLeftPosition: SharedValue<number>;
  sliderWidth: number;
  /** Shows the coin that the agent pays with. */
  withIcon?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

/** The bubble over the marker, with the value that it stands at. */
const Label = observer(
  ({ id, title, oneMarkerLeftPosition, sliderWidth, withIcon, labelStyle }: LabelProps) => {
    const { discreteSliderLabel } = useTheme();
    const { data: flags } = useStore().features;
    const Coin = flags['promoted-listing-adcredits'] ? ACoinCrest : CreditCoinCrest;
    // The width is reckoned from the number of characters. Style and offset use the same
    // reckoning, or the bubble would not sit centred: with an icon, one character gives 40 px and
    // a start 20 px before the marker.
    const { length } = title;

    const bubble = useAnimatedStyle(() => ({
      transform: [
        { translateX: getLabelLeft(oneMarkerLeftPosition.value, sliderWidth, length, withIcon) },
      ],
    }));
    // Follows the marker exactly, also at the ends of the track, where the bubble leans inwards.
    const pointer = useAnimatedStyle(() => ({
      transform: [{ translateX: oneMarkerLeftPosition.value }],
    }));

    return (
      <View
        {...injectViewId('discrete-slider-label-container')}
        style={[discreteSliderLabel.container, labelStyles.container]}
      >
        <Animated.View
          {...injectViewId('discrete-slider-label-view')}
          style={[
            discreteSliderLabel.label,
            labelStyles.label,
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
        <Animated.View style={[discreteSliderLabel.pointer, labelStyles.pointer, pointer]} />
      </View>
    );
  },
);
Label.displayName = 'Label';

/**
 * Both parts are moved by translateX from the left edge, so they have to start there. The pointer
 * is a triangle made of borders, and its negative margin takes back the 5 px of the left one.
 */
const labelStyles = StyleSheet.create({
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
