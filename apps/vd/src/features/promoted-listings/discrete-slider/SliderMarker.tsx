/*
 * Turns a drag on one marker into positions along the track, and offers the same marker to screen
 * readers as an adjustable slider. The pan handlers run on the UI thread: the start stores where
 * the marker stood, each update asks the parent through `moveTo` for a new place, and the end
 * reports the values. The parent sets the bounds and writes the shared position, which this
 * component only reads.
 */
import { injectViewId } from '@vd/kit/injectViewId';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SliderEvent, SliderProps } from './defaultProps';
import { sliderStyles } from './sliderStyles';
import type { Marker } from './useMarker';

interface SliderMarkerProps {
  id: string;
  marker: Marker;
  Circle: SliderProps['customMarker'];
  label?: string;
  /**
   * The value from the parent's props, so a screen reader hears the new one once the parent has
   * taken it over.
   */
  value: number;
  valueText?: string;
  slider: SliderProps;
  isEnabled: boolean;
  isHeld: boolean;
  onHold: (isHeld: boolean) => void;
  /** For who cannot drag. */
  onStep: (direction: 1 | -1) => void;
  /** On the UI thread, as `tell`. */
  moveTo: (position: number) => void;
  tell: (event: SliderEvent) => void;
}

/** One marker, in the area in which a finger takes hold of it. */
export function SliderMarker({
  id,
  marker: { position },
  Circle,
  label,
  value,
  valueText,
  slider,
  isEnabled,
  isHeld,
  onHold,
  onStep,
  moveTo,
  tell,
}: SliderMarkerProps) {
  const { vertical, markerOffsetX, markerOffsetY, markerSize } = slider;
  // `slipDisplacement` is a rule for the drag and no style, so it is split off before the rest
  // goes into `style`.
  const { slipDisplacement, ...touchArea } = slider.touchDimensions;
  const { width } = touchArea;
  // Where the marker stood when the drag began. Translations count from there, so adding them to
  // the moving position would add them again on each update.
  const grip = useSharedValue(0);

  // The marker counts as held from the first touch, before the drag is recognised. Finalize also
  // follows a failed or cancelled gesture, so the hold ends in those cases too.
  const pan = Gesture.Pan()
    .enabled(isEnabled)
    .withTestId(id)
    .onBegin(() => scheduleOnRN(onHold, true))
    .onStart(() => {
      grip.value = position.value;
      tell('onValuesChangeStart');
    })
    .onUpdate(({ translationX, translationY }) => {
      // An upright track is turned by -90 degrees, so its start is at the bottom and a rising
      // finger, with a negative translationY, moves forward.
      const along = vertical ? -translationY : translationX;
      const beside = vertical ? translationX : translationY;
      // Too far beside the track the marker waits in place, and follows again when the finger
      // comes back.
      if (Math.abs(beside) <= slipDisplacement) moveTo(grip.value + along);
    })
    .onEnd(() => tell('onValuesChangeFinish'))
    .onFinalize(() => scheduleOnRN(onHold, false));
  // A finger that moves across the track scrolls the screen.
  const drag = vertical
    ? pan.activeOffsetY([-5, 5]).failOffsetX([-10, 10])
    : pan.activeOffsetX([-5, 5]).failOffsetY([-10, 10]);

  // Puts the middle of the touch area over the position: at 200 px and a width of 50 it begins at
  // 175 px.
  const followed = useAnimatedStyle(() => ({
    transform: [{ translateX: position.value + markerOffsetX - width / 2 }],
  }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        {...injectViewId(id)}
        accessible
        role="slider"
        aria-label={label}
        aria-disabled={!isEnabled}
        aria-valuemin={slider.min}
        aria-valuemax={slider.max}
        aria-valuenow={value}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        style={[sliderStyles.touchArea, touchArea, followed]}
      >
        <View
          style={[
            sliderStyles.markerContainer,
            { top: markerOffsetY },
            !!markerSize && { width: markerSize, height: markerSize },
          ]}
        >
          <Circle enabled={isEnabled} pressed={isHeld} />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}
