import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import dayjs, { type Dayjs } from 'dayjs';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { DateRangeCalendar } from './DateRangeCalendar';
import {
  createSelections,
  type DateRange,
  dayKey,
  getDurationText,
  lastRecurrence,
  rangeOf,
  type Selections,
  selectDay,
} from './selections';

/** How far ahead a range can reach, this month included. */
const MONTHS = 24;

export interface RangeFormProps {
  /** What is selected at first. */
  range?: Partial<DateRange>;
  /** A press then only moves the end. */
  isStartFixed?: boolean;
  /** Every how many days something takes place within the range. */
  recurring?: number;
  onConfirm?: (range: DateRange) => void;
  onCancel?: () => void;
}

export function RangeForm({
  range: { start, end } = {},
  isStartFixed,
  recurring,
  onConfirm,
  onCancel,
}: RangeFormProps) {
  const { dateRangePicker } = useTheme();
  const { formatMessage } = useLocalize();
  const [today] = useState(() => dayjs().startOf('day'));
  const [selections, setSelections] = useState<Selections>(() =>
    start ? createSelections(start, end) : new Map(),
  );

  const handleDayPress = useCallback(
    (day: Dayjs) => setSelections((selected) => selectDay(selected, day, isStartFixed)),
    [isStartFixed],
  );

  const handleOkPress = () => {
    const range = rangeOf(selections, start);
    if (range) onConfirm?.(range);
  };

  const buttons = [
    {
      name: 'cancel',
      titleId: 'common.cancel',
      onPress: onCancel,
      style: undefined,
      textStyle: dateRangePicker.cancelButtonText,
    },
    {
      name: 'ok',
      titleId: 'common.ok',
      onPress: handleOkPress,
      style: dateRangePicker.okButtonContainer,
      textStyle: dateRangePicker.okButtonText,
    },
  ];

  const firstDay = isStartFixed && start?.isAfter(today) ? start : today;
  const lastTime = recurring && lastRecurrence(selections, recurring);

  return (
    <>
      <Text type={Text.types.H2}>{getDurationText(selections) || '-'}</Text>
      <DateRangeCalendar
        selections={selections}
        firstMonth={start?.isBefore(today) ? start : today}
        lastMonth={today.add(MONTHS - 1, 'month')}
        initialMonth={start?.isAfter(today) ? start : today}
        isDisabled={(day) => day.isBefore(firstDay, 'day')}
        isEndOfRecurring={(day) => dayKey(day) === lastTime}
        onDayPress={handleDayPress}
      />
      <View
        style={dateRangePicker.buttonsContainer}
        {...injectViewId('date-range-footer-container')}
      >
        {buttons.map(({ name, titleId, onPress, style, textStyle }) => (
          <Touchable
            key={name}
            id={`date-range-${name}-cta`}
            onPress={onPress}
            style={[dateRangePicker.cancelButtonContainer, style]}
          >
            <Text id={`date-range-${name}-text`} type={Text.types.Button3} style={textStyle}>
              {formatMessage({ id: titleId })}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}
