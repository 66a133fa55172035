import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { CheckMark } from './CheckMark';
import { useSwitch } from './SwitchProvider';
import { useProgress } from './useProgress';
import { useSwitchIndicator } from './useSwitchIndicator';

/** How far from the track's centre the knob rests. */
const REACH = 10;

/** The track and its knob. */
export function SwitchIndicator({ style, testID = 'switch-indicator', ...track }: ViewProps) {
  const { checked = false, isLoading, state } = useSwitch();
  const { color } = useTessel();
  const look = useSwitchIndicator(state.disabled, checked);
  const { trackColors, trackBorderColors } = look;
  const position = useProgress(checked, 120);

  const colored = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.value, [0, 1], trackColors),
    borderColor: interpolateColor(position.value, [0, 1], trackBorderColors),
  }));
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: position.value * 2 * REACH - REACH }],
  }));
  const faded = useAnimatedStyle(() => ({ opacity: position.value }));

  return (
    <Animated.View
      {...track}
      testID={testID}
      style={[styles.track, colored, { borderWidth: look.trackBorderWidth }, style]}
    >
      <Animated.View
        style={[
          styles.knob,
          { backgroundColor: color(look.knobColor), borderColor: color(look.knobBorderColor) },
          moved,
        ]}
      >
        {isLoading && !state.disabled ? (
          <Spinner size="xsmall" color={look.spinnerColor} />
        ) : (
          <Animated.View style={faded}>
            <CheckMark color={color(look.knobIconColor)} />
          </Animated.View>
        )}
      </Animated.View>
    </Animated.View>
  );
}
SwitchIndicator.displayName = 'Switch.Indicator';

const styles = StyleSheet.create({
  track: {
    width: 52,
    height: 24,
    borderRadius: 12,
    marginVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: {
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.08)',
  },
});
