import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { StyleSheet } from 'react-native';

export const suggestionStyles = StyleSheet.create({
  item: { padding: 16, gap: 4, borderBottomWidth: 1, borderBottomColor: Colors.separator },
  title: { ...Fonts.weight500_14, color: Colors.text },
  description: { ...Fonts.weight300_12, color: Colors.text02 },
  dot: { color: Colors.separator },
});
