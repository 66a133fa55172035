import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Day } from './Day';

const sunday = dayjs('2026-02-01');

/** From the 4th to the 12th, with the 14th as the end of what recurs. */
export const Range = () => (
  <View style={styles.grid}>
    {Array.from({ length: 21 }, (_, index) => sunday.add(index, 'day')).map((day) => (
      <View key={day.date()} style={styles.cell}>
        <Day
          day={day}
          title={day.format('D')}
          isSelected={day.date() >= 4 && day.date() <= 12}
          isDisabled={day.date() < 3}
          isStartOfWeek={day.day() === 0}
          isEndOfWeek={day.day() === 6}
          isEndOfRecurring={day.date() === 14}
          isStartOfSelection={day.date() === 4}
          isEndOfSelection={day.date() === 12}
          onPress={() => undefined}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  cell: { width: '14.28%' },
});
