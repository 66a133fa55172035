import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Loader } from '@vd/kit/Loader';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import Animated from 'react-native-reanimated';

export interface SwitchToggleProps extends Pick<TouchableProps, 'id' | 'disabled'> {
  isOn: boolean;
  onChangeValue: () => void;
  /** The change is being saved. */
  showIndicator?: boolean;
  accessibilityLabel?: string;
}

const TRACK_WIDTH = Platform.SizeScale(48);
const THUMB_WIDTH = Platform.SizeScale(24);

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
