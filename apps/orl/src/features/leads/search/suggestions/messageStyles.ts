import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { StyleSheet } from 'react-native';

const text = { color: Colors.text, textAlign: 'center' } as const;

export const messageStyles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingHorizontal: 32, paddingVertical: 48 },
  footer: { paddingVertical: 24 },
  title: { ...Fonts.weight500_16, ...text },
  description: { ...Fonts.weight500_14, ...text },
});
