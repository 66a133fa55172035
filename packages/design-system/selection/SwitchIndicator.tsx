import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { CheckMark } from './CheckMark';
import { useSwitch } from './SwitchProvider';
import { useProgress } from './useProgress';
import { useSwitchIndicator } from './useSwitchIndicator';

export type SwitchIndicatorProps = ViewProps & { trackWidth?: number; knobWidth?: number };

/** The track and its knob, which stands out above and below it. */
export function SwitchIndicator({
  trackWidth = 52,
  knobWidth = 32,
  style,
  testID = 'switch-indicator',
  ...track
}: SwitchIndicatorProps) {
  const { checked = false, isLoading, state } = useSwitch();
  const { color } = useTessel();
  const look = useSwitchIndicator(state.disabled, checked);
  const { trackColors, trackBorderColors } = look;
  const position = useProgress(checked, 120);
  const overhang = knobWidth / 8;
  const trackHeight = knobWidth - 2 * overhang;
  /** How far from the track's centre the knob rests. */
  const reach = (trackWidth - knobWidth) / 2;

  const colored = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.value, [0, 1], trackColors),
    borderColor: interpolateColor(position.value, [0, 1], trackBorderColors),
  }));
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: position.value * 2 * reach - reach }],
  }));
  const faded = useAnimatedStyle(() => ({ opacity: position.value }));

  return (
    <Animated.View
      {...track}
      testID={testID}
      style={[
        styles.track,
        { width: trackWidth, height: trackHeight, borderRadius: trackHeight / 2 },
        { marginVertical: 2 * overhang },
        colored,
        { borderWidth: look.trackBorderWidth },
        style,
      ]}
    >
      <Animated.View
        style={[
          styles.knob,
          { width: knobWidth, height: knobWidth },
          { backgroundColor: color(look.knobColor), borderColor: color(look.knobBorderColor) },
          moved,
        ]}
      >
        {isLoading && !state.disabled ? (
          <Spinner size="xsmall" color={look.spinnerColor} />
        ) : (
          <Animated.View style={faded}>
            <CheckMark width={(14 * knobWidth) / 32} color={color(look.knobIconColor)} />
          </Animated.View>
        )}
      </Animated.View>
    </Animated.View>
  );
}
SwitchIndicator.displayName = 'Switch.Indicator';

const styles = StyleSheet.create({
  track: { alignItems: 'center', justifyContent: 'center' },
  knob: {
    borderWidth: 1,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.08)',
  },
});
