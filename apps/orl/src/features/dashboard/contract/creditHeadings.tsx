import { Text } from '@orl/kit';
import { type TextKey, t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';

const CreditHeading = ({ title, description }: { title: TextKey; description: TextKey }) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.title}>
      {t(title)}
    </Text>
    <Text style={styles.description}>{t(description)}</Text>
  </View>
);

export const BalanceText = () => (
  <CreditHeading title="credit_balances" description="description_balances" />
);

export const HistoryText = () => (
  <CreditHeading title="credit_history" description="description_history" />
);

const styles = StyleSheet.create({
  block: {
    marginTop: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.divider,
  },
  title: { ...Fonts.weight700_18, color: Colors.black87 },
  description: { ...Fonts.weight300_16, color: Colors.black54 },
});
