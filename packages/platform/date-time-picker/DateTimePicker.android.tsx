import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import type { DateTimePickerProps } from './DateTimePicker';

/** A dialog of the system, which brings its own buttons. */
export function DateTimePicker({ isVisible, mode, ...props }: DateTimePickerProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      is24Hour: props.is24Hour,
      value: props.date ?? new Date(),
      minimumDate: props.minimumDate,
      maximumDate: props.maximumDate,
      onValueChange: (_, date) => props.onConfirm(date),
      onDismiss: () => props.onCancel(),
    }),
  );

  useEffect(() => {
    if (!isVisible) return;
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [isVisible, mode]);

  return null;
}
