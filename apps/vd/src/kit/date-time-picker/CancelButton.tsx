import type { PickerButtonProps } from '@platform/date-time-picker';
import { useTheme } from '@vd/shell/theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PickerButton } from './PickerButton';

export function CancelButton(button: PickerButtonProps) {
  const { datetimePicker } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <PickerButton
      {...button}
      titleId="datepicker.cancel"
      titleStyle={datetimePicker.cancelButtonText}
      style={[
        datetimePicker.cancelButtonContainer,
        button.isDarkModeEnabled && datetimePicker.cancelButtonDarkContainer,
        { marginBottom: bottom },
      ]}
    />
  );
}
