import { Icons } from '@vd/base/constants/Icons';
import { DatetimePicker } from '@vd/kit/date-time-picker/DatetimePicker';
import dayjs from 'dayjs';
import { useState } from 'react';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { PressableField } from './PressableField';

/** As the fields of a listing have their days. */
const FORMAT = 'DD/MM/YYYY';

function dayOf(text: string) {
  const [day, month, year] = text.split('/').map(Number);
  return day && month && year ? new Date(year, month - 1, day) : undefined;
}

/** A day from today on. */
export function DatePicker({ ref, value, onValueChange, ...props }: FieldControlProps) {
  const [isOpen, setIsOpen] = useState(false);
  const shown = typeof value === 'string' ? value : '';
  const close = () => setIsOpen(false);
  useFocusHandle(ref);

  return (
    <>
      <PressableField
        {...props}
        icon={Icons.Calendar}
        value={shown}
        onPress={() => setIsOpen(true)}
      />
      <DatetimePicker
        mode="date"
        isVisible={isOpen}
        date={dayOf(shown)}
        minimumDate={new Date()}
        onCancel={close}
        onConfirm={(day) => {
          onValueChange(dayjs(day).format(FORMAT));
          close();
        }}
      />
    </>
  );
}
