import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';

export const NoInsights = () => (
  <View style={styles.block}>
    <View style={styles.column}>
      <Text style={styles.title}>{t('lead_management_no_insights')}</Text>
      <Text style={styles.subtitle}>{t('lead_management_no_insights_subtitle')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 16, backgroundColor: Colors.background01 },
  column: { alignItems: 'center', margin: 56 },
  title: { ...Fonts.weight700_20, color: Colors.text01, textAlign: 'center' },
  subtitle: { ...Fonts.weight300_14, color: Colors.text01, lineHeight: 24, textAlign: 'center' },
});
