import { DateCell } from '@tessel/calendar/DateCell';
import type { DateState } from '@tessel/calendar/getDateStyle';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import type { Dayjs } from 'dayjs';
import { memo } from 'react';

export interface DayProps {
  id?: string;
  day: Dayjs;
  title: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  isStartOfWeek?: boolean;
  isEndOfWeek?: boolean;
  /** The last day on which something that recurs takes place. */
  isEndOfRecurring?: boolean;
  isStartOfSelection?: boolean;
  isEndOfSelection?: boolean;
  onPress: (day: Dayjs) => void;
}

function placeInRange({
  isSelected,
  isStartOfSelection,
  isEndOfSelection,
}: DayProps): DateState['range'] {
  if (!isSelected || (isStartOfSelection && isEndOfSelection)) return undefined;
  if (isStartOfSelection) return 'range-start';
  return isEndOfSelection ? 'range-end' : 'in-range';
}

/** A day of a month. A range runs through its days as one band. */
export const Day = memo((props: DayProps) => {
  const { calendarDay } = useTheme();
  const { id, day, title, isDisabled = false, isEndOfRecurring, onPress } = props;
  return (
    <DateCell
      text={title}
      label={day.format('D MMMM')}
      state={{
        selected: Boolean(props.isStartOfSelection || props.isEndOfSelection),
        range: placeInRange(props),
      }}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      style={isEndOfRecurring && calendarDay.ring}
      {...injectViewId(id)}
    />
  );
});
Day.displayName = 'Day';
