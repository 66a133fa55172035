/*
 * Fills in the defaults, gets the markers and their gestures from useMarkers, and draws the track,
 * its steps, the markers and the label in that order, so later ones lie over earlier ones.
 * Dragging goes from a SliderMarker through moveTo into move on the UI thread, and a tap on the
 * track goes the same way. What is held is React state, while positions are shared values that the
 * selected part of the track reads directly.
 */
import { injectViewId } from '@vd/kit/test-ids';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { DEFAULT_PROPS, type SliderProps } from './defaultProps';
import { FollowingLabel } from './FollowingLabel';
import { SliderMarker } from './SliderMarker';
import { StepMarker } from './StepMarker';
import { stepsOf } from './sliderGeometry';
import { sliderStyles } from './sliderStyles';
import { useMarkers } from './useMarkers';

interface Props extends Partial<SliderProps> {
  /** Marks the two ends of the track alone, each with its value. */
  displayStartEndLabel?: boolean;
  /** What a screen reader says of a value, if not the number. */
  getValueText?: (value: number) => string;
  style?: StyleProp<ViewStyle>;
}

/** A track on which a finger moves one marker or two. */
export function Slider({ displayStartEndLabel = false, getValueText, style, ...given }: Props) {
  // A prop given as undefined still replaces its default, so leave out what is not meant to be
  // set.
  const slider = { ...DEFAULT_PROPS, ...given };
  const { values, min, max, sliderLength, testID } = slider;
  const { one, two, markers, held, hold, stepBy, isEnabled, move, tell, tap } = useMarkers(slider);
  // With end labels on, the track has two steps whatever the step size.
  const steps = displayStartEndLabel ? [min, max] : stepsOf(slider);

  // Shift comes before scale, so that the shift itself is not scaled. On a track of 200 with
  // markers at 50 and 150 this gives a shift of 50 and a scale of 0.5. With one marker the
  // selected part begins at zero.
  const selected = useAnimatedStyle(() => {
    const [from, to] = two ? [one.position.value, two.position.value] : [0, one.position.value];
    return { transform: [{ translateX: from }, { scaleX: (to - from) / sliderLength }] };
  });

  // The step length divides by the gaps between steps: 5 steps on a track of 200 stand 50 apart.
  // The lower limit of 1 keeps a lone step from dividing by zero. A marker without a value in the
  // props is drawn as standing at min.
  return (
    <GestureDetector gesture={tap}>
      <View
        {...injectViewId(testID)}
        style={[
          sliderStyles.container,
          { width: sliderLength },
          slider.vertical && sliderStyles.vertical,
          style,
        ]}
      >
        <View style={sliderStyles.track}>
          <Animated.View style={[sliderStyles.selectedTrack, selected]} />
        </View>
        {slider.showSteps &&
          steps.map((value, index) => (
            <StepMarker
              // biome-ignore lint/suspicious/noArrayIndexKey: both ends may have the same value
              key={index}
              id={testID && `${testID}-step-${index}`}
              step={slider.stepsAs[index]}
              stepIndex={index}
              stepLength={sliderLength / Math.max(steps.length - 1, 1)}
              sliderLength={sliderLength}
              value={value}
              optionsArrayLength={steps.length}
              displayStartEndLabel={displayStartEndLabel}
              showStepMarkers={slider.showStepMarkers}
              showStepLabels={slider.showStepLabels}
              adCreditsEnabled={slider.adCreditsEnabled}
            />
          ))}
        {markers.map((marker, index) => (
          <SliderMarker
            // biome-ignore lint/suspicious/noArrayIndexKey: a marker is known by its place
            key={index}
            id={`${testID}-marker-${index}`}
            marker={marker}
            Circle={circleOf(slider, index)}
            value={values[index] ?? min}
            valueText={getValueText?.(values[index] ?? min)}
            slider={slider}
            isEnabled={isEnabled(index)}
            isHeld={held === index}
            onHold={(isHeld) => hold(index, isHeld)}
            onStep={(direction) => stepBy(index, direction)}
            moveTo={(position) => {
              'worklet';
              // Runs on the UI thread, with the index bound here so that move knows which limits
              // apply.
              move(index, position);
            }}
            tell={tell}
          />
        ))}
        {slider.enableLabel && (
          <FollowingLabel Label={slider.customLabel} {...{ values, one, two, held }} />
        )}
      </View>
    </GestureDetector>
  );
}

/**
 * A lone marker has its own look; of two, the first takes the left one and the second the right
 * one.
 */
function circleOf({ values, ...slider }: SliderProps, index: number) {
  if (values.length < 2) return slider.customMarker;
  return index === 0 ? slider.customMarkerLeft : slider.customMarkerRight;
}
