import { Loader } from '@vd/kit/loader';
import { Touchable, type TouchableProps } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import Animated from 'react-native-reanimated';
import { THUMB_WIDTH, TRACK_WIDTH } from './widths';

export interface SwitchToggleProps extends Pick<TouchableProps, 'id' | 'disabled'> {
  isOn: boolean;
  onChangeValue: () => void;
  /** The change is being saved. */
  showIndicator?: boolean;
  accessibilityLabel?: string;
}

/** Shows `isOn`; the caller changes it. */
export function SwitchToggle({
  isOn,
  onChangeValue,
  showIndicator = false,
  disabled,
  ...touchable
}: SwitchToggleProps) {
  const { switchToggle } = useTheme();
  const reach = TRACK_WIDTH - THUMB_WIDTH - 2 * switchToggle.track.padding;
  return (
    <Touchable
      {...touchable}
      accessibilityRole="switch"
      aria-checked={isOn}
      aria-busy={showIndicator}
      disabled={disabled || showIndicator}
      hitSlop={8}
      onPress={onChangeValue}
      style={disabled && switchToggle.disabled}
    >
      <Animated.View
        style={[switchToggle.track, { width: TRACK_WIDTH }, isOn && switchToggle.activeTrack]}
      >
        <Animated.View
          style={[
            switchToggle.thumb,
            { width: THUMB_WIDTH, height: THUMB_WIDTH, borderRadius: THUMB_WIDTH / 2 },
            { transform: [{ translateX: isOn ? reach : 0 }] },
          ]}
        >
          {showIndicator && <Loader size="small" />}
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}
