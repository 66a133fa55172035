import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';

export const CountBadge = ({ count }: { count: number }) =>
  count > 0 && (
    <View style={styles.pill}>
      <Text style={styles.text}>{count > 99 ? '99+' : count}</Text>
    </View>
  );

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    maxWidth: 34,
    maxHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: Colors.primaryBrandingColor,
  },
  text: { ...Fonts.weight700_12, lineHeight: 16, color: Colors.white, textAlign: 'center' },
});
