import type { PickerButtonProps } from '@platform/date-time-picker';
import { useTheme } from '@vd/shell/theme';
import { PickerButton } from './PickerButton';

export function ConfirmButton(button: PickerButtonProps) {
  const { datetimePicker } = useTheme();
  return (
    <PickerButton
      {...button}
      titleId="datepicker.confirm"
      titleStyle={datetimePicker.confirmButtonText}
      style={datetimePicker.confirmButtonContainer}
    />
  );
}
