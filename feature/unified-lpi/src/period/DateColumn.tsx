import { currentLocaleResultAtom } from '@core/locale';
import { succeededOr } from '@core/result';
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { formatISODateForCurrentLocale, lpiDateFormatType, lpiYearFormatType } from '../dates';

/** The first or the last day of a range, as soon as it is picked. */
export function DateColumn({ title, date }: { title: string; date?: Date }) {
  const locale = succeededOr(useAtomValue(currentLocaleResultAtom), '');
  const format = `${lpiDateFormatType} ${lpiYearFormatType}`;
  return (
    <View style={styles.column}>
      <Text typography="caption/xs" color="text/active/secondary">
        {title}
      </Text>
      <Text typography="label/s">
        {date ? formatISODateForCurrentLocale(date, format, locale) : '–'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
