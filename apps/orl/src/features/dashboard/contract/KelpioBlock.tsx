import { Text } from '@orl/kit';
import { useUser } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../data/dashboardDate';

/** Until when the agent may look into the transaction data, if at all. */
export function KelpioBlock() {
  const { canAccessKelpio, kelpioLatestExpiryDate } = useUser().user?.capabilityPermission ?? {};
  if (!canAccessKelpio || !kelpioLatestExpiryDate) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{t('kelpio')}</Text>
      <Text style={styles.date}>
        {t('dashboard_package_expiry', { date: formatDate(kelpioLatestExpiryDate) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 16, borderTopWidth: 1, borderTopColor: Colors.divider },
  title: { ...Fonts.weight700_16, color: Colors.black87 },
  date: { ...Fonts.weight300_16, color: Colors.black87 },
});
