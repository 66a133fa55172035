import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';

export const Empty = () => (
  <View style={styles.screen}>
    <Text style={styles.text}>{t('details_not_available')}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...Fonts.weight300_14, textAlign: 'center' },
});
