import { formatISODateForCurrentLocale, getDayNamesShort } from '@core/i18n';
import { DateCell } from '@tessel/calendar/DateCell';
import { dateState } from '@tessel/calendar/getDateStyle';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
// By the library of the sheet's own gesture, which would otherwise take the finger from it.
import { ScrollView } from 'react-native-gesture-handler';
import { useLocalize } from '../useLocalize';
import { toDayText } from './days';

/** How far back the report reaches. */
const MONTHS_BACK = 6;

/** The days of a month, each as its midnight in UTC. */
function daysOf(year: number, month: number) {
  const count = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return Array.from({ length: count }, (_, index) => Date.UTC(year, month, index + 1));
}

function pastMonths(today: Date) {
  return Array.from({ length: MONTHS_BACK + 1 }, (_, index) =>
    daysOf(today.getUTCFullYear(), today.getUTCMonth() - MONTHS_BACK + index),
  );
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    weekdays: {
      flexDirection: 'row',
      paddingHorizontal: spacing('x4'),
      marginBottom: spacing('x2'),
    },
    months: { paddingHorizontal: spacing('x4') },
    title: { textAlign: 'center', paddingVertical: spacing('x3') },
    days: { flexDirection: 'row', flexWrap: 'wrap' },
    // A little less than a seventh: rounded up, the last day would stand in the next line.
    day: { width: '14.28%' },
    weekday: { flex: 1, textAlign: 'center' },
  }),
);

interface Props {
  /** The first and the last day that are chosen. */
  range: (number | undefined)[];
  onDayPress: (day: number) => void;
}

/** The last months, one below the other, up to today. */
export function PastMonths({ range, onDayPress }: Props) {
  const styles = stylesOf(useTessel());
  const { locale } = useLocalize();
  const { height } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const today = new Date();

  const written = (day: number, format: string) =>
    formatISODateForCurrentLocale(toDayText(new Date(day)), format, locale);

  return (
    <View>
      <View style={styles.weekdays}>
        {getDayNamesShort(locale).map((name) => (
          <Text
            key={name}
            typography="body/xxs"
            color="text/active/secondary"
            style={styles.weekday}
          >
            {name}
          </Text>
        ))}
      </View>
      <ScrollView
        ref={list}
        testID="custom-date-range-calendar"
        style={{ height: height * 0.45 }}
        contentContainerStyle={styles.months}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
      >
        {pastMonths(today).map((days) => {
          const [first = 0] = days;
          return (
            <View key={first}>
              <Text typography="label/s" style={styles.title}>
                {written(first, 'MMMM YYYY')}
              </Text>
              <View style={styles.days}>
                {Array.from({ length: new Date(first).getUTCDay() }, (_, weekday) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: empty places in the first week
                  <View key={weekday} style={styles.day} />
                ))}
                {days.map((day, index) => (
                  <DateCell
                    key={day}
                    text={String(index + 1)}
                    label={written(day, 'D MMMM YYYY')}
                    state={dateState(day, range)}
                    disabled={day > today.getTime()}
                    onPress={() => onDayPress(day)}
                    style={styles.day}
                  />
                ))}
              </View>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}
