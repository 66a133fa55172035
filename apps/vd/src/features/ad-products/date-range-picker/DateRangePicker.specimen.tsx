import { Button } from '@vd/kit/Button';
import dayjs from 'dayjs';
import { useState } from 'react';
import type { DateRangePickerProps } from './DateRangePicker';
import { DateRangePicker } from './DateRangePicker';
import type { DateRange } from './selections';

const Period = ({ name, ...picker }: Partial<DateRangePickerProps> & { name: string }) => {
  const [isVisible, setVisible] = useState(false);
  const [range, setRange] = useState(picker.range);
  const close = () => setVisible(false);
  const confirm = (chosen: DateRange) => {
    setRange(chosen);
    close();
  };
  return (
    <>
      <Button title={{ name }} onPress={() => setVisible(true)} />
      <DateRangePicker
        {...picker}
        isVisible={isVisible}
        range={range}
        onConfirm={confirm}
        onCancel={close}
      />
    </>
  );
};

const today = dayjs();

export const Empty = () => <Period name="Choose a period" />;
export const Weeks = () => (
  <Period name="Change the period" range={{ start: today, end: today.add(20, 'day') }} />
);
export const Years = () => (
  <Period name="24 months" range={{ start: today, end: today.add(24, 'month') }} />
);
export const Recurring = () => (
  <Period
    name="Change the end"
    isStartFixed
    recurring={7}
    range={{ start: today.subtract(3, 'day'), end: today.add(16, 'day') }}
  />
);
