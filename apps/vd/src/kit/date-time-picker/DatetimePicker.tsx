import {
  DateTimePicker,
  type DateTimePickerProps,
  type PickerButtonProps,
} from '@platform/date-time-picker';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { useColorScheme } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PickerButton } from './PickerButton';

export type DatetimePickerProps = Omit<
  DateTimePickerProps,
  'testID' | 'isDarkModeEnabled' | 'CancelButton' | 'ConfirmButton'
>;

/** The phone's own way to choose a day or a time, as dark as the phone is. */
export const DatetimePicker = (picker: DatetimePickerProps) => (
  <DateTimePicker
    {...picker}
    {...injectViewId('date-picker-modal')}
    isDarkModeEnabled={useColorScheme() === 'dark'}
    CancelButton={CancelButton}
    ConfirmButton={ConfirmButton}
  />
);

function CancelButton(button: PickerButtonProps) {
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

function ConfirmButton(button: PickerButtonProps) {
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
