import { DateTimePicker, type DateTimePickerProps } from '@platform/date-time-picker';
import { injectViewId } from '@vd/kit/test-ids';
import { useColorScheme } from 'react-native';
import { CancelButton } from './CancelButton';
import { ConfirmButton } from './ConfirmButton';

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
