import { Icon, Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';

export const NoInfoView = () => (
  <View style={styles.column}>
    <Icon iconName="noinfo" style={styles.icon} />
    <Text style={styles.text}>{t('dashboard_details_not_available')}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  icon: { fontSize: 48, color: Colors.badgeGray },
  text: { ...Fonts.weight500_16, color: Colors.badgeGray },
});
