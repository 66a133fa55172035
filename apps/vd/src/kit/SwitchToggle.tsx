import { SwitchMark } from '@tessel/selection/marks';
import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';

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
export const SwitchToggle = ({
  isOn,
  onChangeValue,
  showIndicator = false,
  disabled,
  ...touchable
}: SwitchToggleProps) => (
  <Touchable
    {...touchable}
    accessibilityRole="switch"
    aria-checked={isOn}
    aria-busy={showIndicator}
    disabled={disabled || showIndicator}
    onPress={onChangeValue}
    style={useTheme().switchToggle.container}
  >
    <SwitchMark
      checked={isOn}
      disabled={disabled}
      isLoading={showIndicator}
      trackWidth={TRACK_WIDTH}
      knobWidth={THUMB_WIDTH}
    />
  </Touchable>
);
