import { Text } from '@orl/kit';
import { localize } from '@orl/shell/graphql';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { SpecialistEntry } from '../data/DashboardData';
import { NO_VALUE } from '../data/dashboardDate';

const written = (date?: string | null) => (date ? DateFormatter.formatDate(date) : NO_VALUE);

/** An area or a building with the time and the listings that the subscription covers. */
export function Item({ item }: { item: SpecialistEntry }) {
  const { building, locationLevel2, status, startDate, expiryDate, numberOfListing, config } = item;
  const tier = config?.productGroup?.label;
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <Text style={styles.place}>
          {localize(building?.text) ?? localize(locationLevel2?.text) ?? NO_VALUE}
        </Text>
        {!!status?.label && <Text style={styles.status}>{status.label}</Text>}
      </View>
      <Text style={styles.text}>{`${written(startDate)} – ${written(expiryDate)}`}</Text>
      <Text style={styles.text}>
        {t('specialist_listings', { count: numberOfListing ?? 0 })}
        {!!tier && ` • ${tier}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingVertical: 12, borderTopWidth: 1, borderTopColor: Colors.divider, gap: 4 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  place: { ...Fonts.weight500_16, color: Colors.text, flexShrink: 1 },
  status: { ...Fonts.weight500_14, color: Colors.badgeGray },
  text: { ...Fonts.weight300_14, color: Colors.text },
});
