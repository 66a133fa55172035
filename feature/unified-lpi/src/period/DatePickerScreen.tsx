import { useTranslate } from '@core/i18n';
import { currentLocaleResultAtom } from '@core/locale';
import { succeededOr } from '@core/result';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Calendar } from '@tessel/calendar';
import { Header } from '@tessel/header';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import dayjs from 'dayjs';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatISODateForCurrentLocale, lpiDateFormatType, lpiYearFormatType } from '../dates';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { clearDatePickerBridge, getDatePickerBridge } from './datePickerBridge';

/** How far back the numbers go. */
const DAYS_BACK = 180;

const stylesOf = oncePerTheme(({ color, spacing }) => {
  const line = color('border/inactive/primary');
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: color('fill/neutral/secondary') },
    calendar: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
    footer: {
      padding: spacing('x4'),
      gap: spacing('x4'),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: line,
    },
    row: { flexDirection: 'row', gap: spacing('x4') },
    column: { flex: 1 },
    divider: { width: StyleSheet.hairlineWidth, backgroundColor: line },
  });
});

/** The calendar on which the agent picks the days that the insights cover. */
export function DatePickerScreen() {
  const styles = stylesOf(useTessel());
  const { top, bottom } = useSafeAreaInsets();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const navigation = useNavigation();
  const [bridge] = useState(getDatePickerBridge);
  useEffect(() => clearDatePickerBridge, []);

  const [dates, setDates] = useState(() =>
    bridge?.picked
      ? [bridge.picked.startDate, bridge.picked.endDate].map((day) => dayjs(day).toDate())
      : [],
  );
  const [start, end] = dates;

  const apply = () => {
    const [startDate, endDate] = dates.map((date) => dayjs(date).format('YYYY-MM-DD'));
    if (!startDate || !endDate) return;
    bridge?.onConfirm({ startDate, endDate });
    navigation.goBack();
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header title={t('datePicker.custom')} top={top} onLeave={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.calendar}>
        <Calendar
          standalone
          dateRange
          selectedDates={dates}
          onDatesChange={setDates}
          minDate={dayjs().subtract(DAYS_BACK, 'day').toDate()}
          maxDate={new Date()}
        />
      </ScrollView>
      <View style={styles.footer}>
        <View style={styles.row}>
          <DateColumn title={t('datePicker.startDate')} date={start} />
          <View style={styles.divider} />
          <DateColumn title={t('datePicker.endDate')} date={end} />
        </View>
        <View style={styles.row}>
          <Button
            type="secondary"
            disabled={!start}
            onPress={() => setDates([])}
            style={styles.column}
          >
            <Button.Text>{t('datePicker.clear')}</Button.Text>
          </Button>
          <Button disabled={!end} onPress={apply} style={styles.column}>
            <Button.Text>{t('datePicker.apply')}</Button.Text>
          </Button>
        </View>
      </View>
    </View>
  );
}

/** The first or the last day of a range, as soon as it is picked. */
function DateColumn({ title, date }: { title: string; date?: Date }) {
  const locale = succeededOr(useAtomValue(currentLocaleResultAtom), '');
  const format = `${lpiDateFormatType} ${lpiYearFormatType}`;
  return (
    <View style={styles.column}>
      <Text typography="body/xxs" color="text/active/secondary">
        {title}
      </Text>
      <Text typography="label/s">
        {date ? formatISODateForCurrentLocale(date, format, locale) : '–'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
