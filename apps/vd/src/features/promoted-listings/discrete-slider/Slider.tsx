/*
 * Draws a track with one or two markers, its steps and a label, and turns gestures into values.
 * useMarkers holds the shared positions and values: a drag in SliderMarker or a tap on the track
 * calls `move` on the UI thread, which keeps the marker within its bounds and calls `tell` when
 * the value changes. `tell` sends values and positions over to the handlers in the props. Steps
 * from a screen reader go straight to the finish handler instead. The resting values belong to the
 * parent, which has to pass the reported ones back as `values`.
 */
import { injectViewId } from '@vd/kit/injectViewId';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DEFAULT_PROPS, type SliderEvent, type SliderProps } from './defaultProps';
import { SliderMarker } from './SliderMarker';
import { StepMarker } from './StepMarker';
import { stepsOf, toPosition, toValue } from './sliderGeometry';
import { sliderStyles } from './sliderStyles';
import { type Marker, useMarker } from './useMarker';

interface Props extends Partial<SliderProps> {
  /** Marks the two ends of the track alone, each with its value. */
  displayStartEndLabel?: boolean;
  /** What a screen reader calls the markers. */
  label?: string;
  /** What it says of a value, if not the number. */
  getValueText?: (value: number) => string;
  style?: StyleProp<ViewStyle>;
}

/** A track on which a finger moves one marker or two. */
export function Slider({
  displayStartEndLabel = false,
  label,
  getValueText,
  style,
  ...given
}: Props) {
  // A prop that is passed as undefined replaces its default here, so callers leave it out or give
  // a value of their own.
  const slider = { ...DEFAULT_PROPS, ...given };
  const { values, min, max, sliderLength, testID } = slider;
  const { one, two, markers, held, hold, stepBy, isEnabled, move, tell, tap } = useMarkers(slider);
  // Spread evenly by index: four steps on 300 px lie 100 px apart. A lone step divides by 1 rather
  // than 0.
  const steps = displayStartEndLabel ? [min, max] : stepsOf(slider);

  // The bar is as long as the track and is scaled from its left end: markers at 56 and 168 of 280
  // px give a shift of 56 and a scale of 0.4. If the first has passed the second, the scale is
  // negative and the bar reaches back to the left. The shift stands before the scale so that it is
  // not scaled too.
  const selected = useAnimatedStyle(() => {
    const [from, to] = two ? [one.position.value, two.position.value] : [0, one.position.value];
    return { transform: [{ translateX: from }, { scaleX: (to - from) / sliderLength }] };
  });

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
            label={label}
            value={values[index] ?? min}
            valueText={getValueText?.(values[index] ?? min)}
            slider={slider}
            isEnabled={isEnabled(index)}
            isHeld={held === index}
            onHold={(isHeld) => hold(index, isHeld)}
            onStep={(direction) => stepBy(index, direction)}
            moveTo={(position) => {
              'worklet';
              // SliderMarker calls this from its pan handler on the UI thread, so the function has
              // to be a worklet like `move` itself.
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

function circleOf({ values, ...slider }: SliderProps, index: number) {
  // A lone marker has a look of its own; with two, the place in `values` decides, even after they
  // have passed each other.
  if (values.length < 2) return slider.customMarker;
  return index === 0 ? slider.customMarkerLeft : slider.customMarkerRight;
}

/** The one or two markers of a slider, moved on the UI thread. The script hears of new values alone. */
function useMarkers(slider: SliderProps) {
  const { values, min, max, step, sliderLength, allowOverlap } = slider;
  const track = { min, max, step, sliderLength };
  const [held, setHeld] = useState<number>();
  // Hooks must run in the same number on every render, so the second marker exists even for a
  // single value. It then stands at `max` and is left out of `markers`.
  const one = useMarker(values[0] ?? min, held === 0, track, slider);
  const two = useMarker(values[1] ?? max, held === 1, track, slider);
  const hasTwo = values.length > 1;
  const markers = hasTwo ? [one, two] : [one];

  // Runs on the React Native thread. The handler named by the event comes first, then the
  // positions that belong to the same moment.
  const report = (event: SliderEvent, newValues: number[], positions: number[]) => {
    slider[event](newValues);
    slider.onMarkersPosition(positions);
  };
  // Values are read here on the UI thread, before the hop, so a handler gets those of the event
  // and not later ones.
  const tell = (event: SliderEvent) => {
    'worklet';
    scheduleOnRN(
      report,
      event,
      markers.map(({ value }) => value.value),
      markers.map(({ position }) => position.value),
    );
  };

  const isBounded = hasTwo && !allowOverlap;
  // The wider of the two distances counts, in px. Two steps of 1 on a track of 280 px for 0 to 10
  // make 56 px.
  const room = Math.max(
    slider.minMarkerOverlapDistance,
    toPosition(min + slider.minMarkerOverlapStepDistance * step, track),
  );
  // The other marker is a bound only if there are two and they may not overlap. With the second at
  // 168 px and a room of 56, the first stops at 112 px.
  const move = (index: number, wanted: number) => {
    'worklet';
    const { position, value } = index === 0 ? one : two;
    const from = isBounded && index === 1 ? one.position.value + room : 0;
    const to = isBounded && index === 0 ? two.position.value - room : sliderLength;
    position.value = Math.min(Math.max(wanted, from), to);

    // The position follows the finger freely, but handlers hear of it only at a new value: 60 px
    // of 280 still rounds to 2. The value is stored before `tell`, which reads it back.
    const reached = toValue(position.value, track);
    if (reached === value.value) return;
    value.value = reached;
    tell('onValuesChange');
  };

  const isEnabled = (index: number) => (index === 0 ? slider.enabledOne : slider.enabledTwo);
  // Indexes of the markers that a tap may move, so a disabled one is passed over even if it is
  // nearer.
  const movable = markers.flatMap((_, index) => (isEnabled(index) ? [index] : []));
  // At the value that it has already, a marker hears of nothing that would bring it back to its step.
  const settles = slider.snapped || slider.smoothSnapped;
  const tap = Gesture.Tap()
    .enabled(slider.enableSliderClick && movable.length > 0)
    .withTestId(`${slider.testID}-track`)
    .onEnd(({ x }) => {
      // The nearer marker comes to the finger, and at equal distance the first. With markers at 56
      // and 168 px, a tap at 100 px is 44 px from one and 68 px from the other.
      const distance = (index: number) => Math.abs((markers[index]?.position.value ?? 0) - x);
      const [first = 0, second = first] = movable;
      move(
        distance(second) < distance(first) ? second : first,
        settles ? toPosition(toValue(x, track), track) : x,
      );
      // Told after every tap, also when the marker ends at the value it had.
      tell('onValuesChangeFinish');
    });

  // `held` marks the marker as pressed for useMarker, its circle and the label. The toggle handler
  // gets no argument, as it is called for taking and for letting go alike.
  const hold = (index: number, isHeld: boolean) => {
    setHeld(isHeld ? index : undefined);
    (index === 0 ? slider.onToggleOne : slider.onToggleTwo)?.();
  };

  // Moves nothing by itself: it reports the new values as finished, and the parent passes them
  // back. At an end the same value is reported again.
  const stepBy = (index: number, direction: 1 | -1) => {
    if (!isEnabled(index)) return;
    slider.onValuesChangeFinish(
      values.map((value, other) =>
        other === index ? Math.min(Math.max(value + direction * step, min), max) : value,
      ),
    );
  };

  return {
    one,
    two: hasTwo ? two : undefined,
    markers,
    held,
    hold,
    stepBy,
    isEnabled,
    move,
    tell,
    tap,
  };
}

interface FollowingLabelProps {
  Label: SliderProps['customLabel'];
  values: SliderProps['values'];
  one: Marker;
  two?: Marker;
  held?: number;
}

/** Draws the label again when a marker reaches another value, and nothing else of the slider. */
function FollowingLabel({ Label, values, one, two, held }: FollowingLabelProps) {
  // A hook needs a shared value in any case, so without a second marker the first one is watched
  // twice, and the label gets undefined for the second.
  const oneValue = useLatest(one.value, values[0]);
  const twoValue = useLatest((two ?? one).value, values[1]);
  return (
    <Label
      oneMarkerValue={oneValue}
      oneMarkerLeftPosition={one.position}
      oneMarkerPressed={held === 0}
      twoMarkerValue={two && twoValue}
      twoMarkerLeftPosition={two?.position}
      twoMarkerPressed={held === 1}
    />
  );
}

/**
 * Copies a shared value into React state. `first` serves the render before the reaction has run,
 * and setting an equal number again causes no further update.
 */
function useLatest(shared: SharedValue<number>, first?: number) {
  const [latest, setLatest] = useState(first);
  useAnimatedReaction(
    () => shared.value,
    (value) => scheduleOnRN(setLatest, value),
  );
  return latest;
}
