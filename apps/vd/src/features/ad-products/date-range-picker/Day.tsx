import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { Dayjs } from 'dayjs';
import { memo } from 'react';
import { View } from 'react-native';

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

/** A day of a month. A range runs through its days as one band, with a disc at each end. */
export const Day = memo(
  ({
    id,
    day,
    title,
    isSelected,
    isDisabled,
    isStartOfWeek,
    isEndOfWeek,
    isEndOfRecurring,
    isStartOfSelection,
    isEndOfSelection,
    onPress,
  }: DayProps) => {
    const { dateRangeCalendar: styles, calendarDay } = useTheme();
    const isEnd = isStartOfSelection || isEndOfSelection;
    return (
      <Touchable
        id={id}
        accessibilityRole="button"
        accessibilityLabel={day.format('D MMMM')}
        aria-selected={isSelected}
        disabled={isDisabled}
        onPress={() => onPress(day)}
        style={[
          isSelected && styles.rangeDay,
          (isStartOfWeek || isStartOfSelection) && calendarDay.roundStart,
          (isEndOfWeek || isEndOfSelection) && calendarDay.roundEnd,
        ]}
      >
        <View
          style={[
            calendarDay.disc,
            isEndOfRecurring && calendarDay.ring,
            isEnd && styles.selectedDay,
          ]}
        >
          <Text
            type={Text.types.BodyRegular2}
            style={[isDisabled && styles.disabledDayText, isEnd && styles.selectedDayText]}
          >
            {title}
          </Text>
        </View>
      </Touchable>
    );
  },
);
Day.displayName = 'Day';
