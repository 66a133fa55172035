import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import {
  DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP,
  DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT,
  WEEKDAYS_ID_SHORT,
} from '@vd/base/utilities/dates/dateRangePicker';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { Dayjs } from 'dayjs';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { daysOnPage, sameMonth } from './calendarPage';
import { Day } from './Day';
import { dayKey, type Selections } from './selections';

const idOf = (part: string) => `date-range-calendar-${part}`;

export interface DateRangeCalendarProps {
  selections: Selections;
  /** The months that can be turned to, both included. */
  firstMonth: Dayjs;
  lastMonth: Dayjs;
  /** The month that shows at first. */
  initialMonth: Dayjs;
  isDisabled: (day: Dayjs) => boolean;
  isEndOfRecurring: (day: Dayjs) => boolean;
  onDayPress: (day: Dayjs) => void;
}

/** A month at a time, in weeks that begin on Sunday. */
export function DateRangeCalendar({
  selections,
  firstMonth,
  lastMonth,
  initialMonth,
  isDisabled,
  isEndOfRecurring,
  onDayPress,
}: DateRangeCalendarProps) {
  const { dateRangeCalendar: styles } = useTheme();
  const { locale, formatMessage } = useLocalize();
  const [month, setMonth] = useState(initialMonth);
  // The same days at every press, so that only those draw again that change.
  const days = useMemo(() => daysOnPage(month), [month]);

  const arrow = (side: 'left' | 'right') => {
    const isLeft = side === 'left';
    const isLast = sameMonth(month, isLeft ? firstMonth : lastMonth);
    return (
      <Touchable
        id={idOf(`container-${side}-arrow-cta`)}
        accessibilityRole="button"
        accessibilityLabel={formatMessage({
          id: isLeft ? 'kit.previous_month' : 'kit.next_month',
        })}
        hitSlop={DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP}
        disabled={isLast}
        onPress={() => setMonth(month.add(isLeft ? -1 : 1, 'month'))}
      >
        <IconDeskora
          id={idOf(`container-${side}-arrow-icon`)}
          name={IconDeskora.icons.ArrowRight}
          style={[
            isLeft ? styles.headerLeftArrowIcon : styles.headerRightArrowIcon,
            isLast && styles.disabledArrowIcon,
          ]}
        />
      </Touchable>
    );
  };

  const renderDay = (day: Dayjs, index: number) => {
    const isOfMonth = sameMonth(day, month);
    const mark = selections.get(dayKey(day));
    return (
      <View
        key={dayKey(day)}
        style={styles.cell}
        {...injectViewId(idOf(isOfMonth ? 'day-wrapper-container' : 'empty-day-wrapper-container'))}
      >
        {isOfMonth && (
          <Day
            id={idOf('day')}
            day={day}
            title={day.format('D')}
            isSelected={!!mark}
            isDisabled={isDisabled(day)}
            isStartOfWeek={index % 7 === 0}
            isEndOfWeek={index % 7 === 6}
            isEndOfRecurring={isEndOfRecurring(day)}
            isStartOfSelection={!!mark?.isStartingDay}
            isEndOfSelection={!!mark?.isEndingDay}
            onPress={onDayPress}
          />
        )}
      </View>
    );
  };

  return (
    <View>
      <View style={styles.headerContainer} {...injectViewId(idOf('header-container'))}>
        <Text id={idOf('header-current-month-text')} type={Text.types.Button3}>
          {formatISODateForCurrentLocale(
            month,
            DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT,
            locale,
          )}
        </Text>
        <View
          style={styles.headerArrowsContainer}
          {...injectViewId(idOf('container-arrows-container'))}
        >
          {arrow('left')}
          {arrow('right')}
        </View>
      </View>
      <View style={styles.week} {...injectViewId(idOf('weeknames-container'))}>
        {WEEKDAYS_ID_SHORT.map((id) => (
          <View key={id} style={styles.cell} {...injectViewId(idOf('weekname-container'))}>
            <Text id={idOf('weekname-text')} type={Text.types.Button3} style={styles.weekday}>
              {formatMessage({ id })}
            </Text>
          </View>
        ))}
      </View>
      <View style={[styles.week, styles.days]}>{days.map(renderDay)}</View>
    </View>
  );
}
