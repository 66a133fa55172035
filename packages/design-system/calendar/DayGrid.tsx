import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import { localDay, monthName } from './calendarDays';
import { DateCell } from './DateCell';
import { type DateLimits, isDateDisabled } from './dateLimits';
import { dateState } from './getDateStyle';
import { moveByArrows } from './moveByArrows';

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/** Always as many, so that the grid keeps its height from month to month. */
const WEEKS = 6;

type DayGridProps = {
  month: Date;
  selectedDates: (Date | undefined)[];
  limits: DateLimits;
  onlyCurrentMonthVisible?: boolean;
  onPick: (date: Date) => void;
};

/** The days of a month, and between them those of its neighbours that fill the weeks. */
export function DayGrid({
  month,
  selectedDates,
  limits,
  onlyCurrentMonthVisible,
  onPick,
}: DayGridProps) {
  const selectedDays = selectedDates.map((date) => date && localDay(date));
  const dayOfGrid = (week: number, weekday: number) =>
    new Date(
      month.getFullYear(),
      month.getMonth(),
      1 + week * weekdays.length + weekday - month.getDay(),
    );

  return (
    <View {...moveByArrows(weekdays.length)} style={styles.grid}>
      <View style={styles.week}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={[styles.day, styles.weekday]}>
            <Text typography="caption/xs" color="text/active/secondary">
              {weekday}
            </Text>
          </View>
        ))}
      </View>
      {Array.from({ length: WEEKS }, (_, week) => (
        <View key={dayOfGrid(week, 0).getTime()} style={styles.week}>
          {weekdays.map((weekday, index) => {
            const date = dayOfGrid(week, index);
            const isOfMonth = date.getMonth() === month.getMonth();
            if (!isOfMonth && onlyCurrentMonthVisible) {
              return <View key={weekday} style={styles.day} />;
            }
            return (
              <DateCell
                key={weekday}
                text={String(date.getDate())}
                label={`${date.getDate()} ${monthName(date)} ${date.getFullYear()}`}
                state={dateState(localDay(date), selectedDays)}
                disabled={!isOfMonth || isDateDisabled(date, limits)}
                onPress={() => onPick(date)}
                style={styles.day}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { alignItems: 'center' },
  week: { flexDirection: 'row' },
  day: { width: 40 },
  weekday: { height: 40, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
});
