/*
 * Measures the width that it gets, then draws a one-marker Slider of that length. Given a list,
 * the marker runs over the indexes of the list, and letting go hands back the index with the entry
 * found there; without a list the value is a plain number. The same getTitle serves the bubble and
 * the Slider's value text. It reaches the bubble through a context, along with the width, as the
 * Slider hands its label component marker props alone.
 */
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { createContext, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SliderLabelProps } from './DefaultLabel';
import { Label } from './Label';
import { Slider } from './Slider';
import type { SliderStep } from './StepMarker';

interface Step extends SliderStep {
  label?: string;
}

export interface DiscreteSliderProps<Entry extends Step> {
  id: string;
  /** The steps, if they have names: the slider then runs over their places. */
  data?: readonly Entry[];
  /**
   * With data this is an index into the list, not a value of the entry.
   */
  values: readonly [number];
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
    data,
    values,
    min = 0,
    max,
    onValueChanged,
    withLabelIcon = false,
    displayStartEndLabel = false,
    style,
  }: DiscreteSliderProps<Entry>) => {
    // Zero until the first layout, and the Slider is held back until then because it divides by
    // its length. A later layout of zero keeps the known width, so the Slider stays mounted.
    const [width, setWidth] = useState(0);
    const { data: flags } = useStore().features;
    const adCreditsEnabled = !!flags['promoted-listing-adcredits'];
    // With a list, label goes before stepLabel, and an index outside the list gives an empty
    // title. Without one, 12 reads "12" when the flag is on and "12.00" when it is off.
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

const BubbleContext = createContext({
  id: '',
  sliderWidth: 0,
  withIcon: false,
  getTitle: String as (value: number) => string,
});

/**
 * Kept outside the render: a component made anew there would be another type to React, which would
 * mount the bubble again.
 */
function Bubble({ oneMarkerValue, oneMarkerLeftPosition }: SliderLabelProps) {
  const { getTitle, ...bubble } = useContext(BubbleContext);
  // Compared with undefined, as zero is a real value and the index of the first step.
  if (oneMarkerValue === undefined || !oneMarkerLeftPosition) return null;
  return (
    <Label
      {...bubble}
      title={getTitle(oneMarkerValue)}
      oneMarkerLeftPosition={oneMarkerLeftPosition}
    />
  );
}

const styles = StyleSheet.create({
  // Room for the bubble above and the names of the steps below.
  box: { paddingTop: 24, paddingBottom: 20, paddingHorizontal: 16 },
});
