import { Icon, Text } from '@orl/kit';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { Interest } from '../../model/Lead';
import { sourceLabel } from '../../model/LeadSourcesMap';
import { Separator } from '../Separator';

interface Props {
  history: Interest;
  /** The last entry has nothing to lead to. */
  hideVerticalIndicator: boolean;
}

export const HistoryListItem = ({ history, hideVerticalIndicator }: Props) => {
  const { source, timestamp } = history;
  const { isTimestampToday, formattedDDMMMYYYY, timeIn12HourFormat } = DateFormatter;
  return (
    <View style={styles.line}>
      <View style={styles.marker}>
        <Icon iconName="concentric-circles" style={styles.circles} />
        {!hideVerticalIndicator && <View style={styles.indicator} />}
      </View>
      <View style={styles.box}>
        <Text style={styles.source}>{source ? sourceLabel(source) : 'N/A'}</Text>
        <View style={styles.time}>
          <Text style={styles.date}>
            {isTimestampToday(timestamp) ? 'Today' : formattedDDMMMYYYY(timestamp)}
          </Text>
          <Separator style={styles.separator} />
          <Text style={styles.date}>{timeIn12HourFormat(timestamp)}</Text>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  marker: { width: 20, alignItems: 'center' },
  circles: { fontSize: 20, color: Colors.secondaryBlue },
  indicator: { flex: 1, width: 1, marginTop: 8, backgroundColor: Colors.secondaryBlue },
  box: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor,
  },
  source: { ...Fonts.weight500_14, color: Colors.text01, lineHeight: 22 },
  time: { flexDirection: 'row', alignItems: 'center' },
  date: { ...Fonts.weight300_12, color: Colors.text01, lineHeight: 20 },
  separator: { marginHorizontal: 4 },
});
