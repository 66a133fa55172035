import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';

export const BetaTag = () => (
  <View style={styles.pill}>
    <Text style={styles.text}>{t('beta')}</Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: Colors.betaBadge,
  },
  text: { ...Fonts.weight500_12, color: Colors.white },
});
