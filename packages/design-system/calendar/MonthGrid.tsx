import { StyleSheet, View } from 'react-native';
import { localDay, monthName, startOfMonth } from './calendarDays';
import { DateCell } from './DateCell';
import { type DateLimits, isMonthDisabled } from './dateLimits';
import { dateState } from './getDateStyle';
import { moveByArrows } from './moveByArrows';

const rows = [0, 3, 6, 9];
const columns = [0, 1, 2];

type MonthGridProps = {
  year: number;
  selectedDates: (Date | undefined)[];
  limits: DateLimits;
  onPick: (month: Date) => void;
};

/** The months of a year, for a date without a day. */
export function MonthGrid({ year, selectedDates, limits, onPick }: MonthGridProps) {
  const selectedMonths = selectedDates.map((date) => date && localDay(startOfMonth(date)));
  return (
    <View {...moveByArrows(columns.length)} style={styles.months}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          {columns.map((column) => {
            const month = new Date(year, row + column, 1);
            return (
              <DateCell
                key={column}
                text={monthName(month)}
                label={`${monthName(month)} ${year}`}
                state={dateState(localDay(month), selectedMonths)}
                disabled={isMonthDisabled(month, limits)}
                onPress={() => onPick(month)}
                style={styles.month}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  months: { width: '100%', paddingHorizontal: 16, alignItems: 'center' },
  row: { flexDirection: 'row', width: '100%' },
  month: { flex: 1 },
});
