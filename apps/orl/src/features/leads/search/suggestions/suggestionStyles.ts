import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { StyleSheet } from 'react-native';

export const suggestionStyles = StyleSheet.create({
  item: { padding: 16, gap: 4, borderBottomWidth: 1, borderBottomColor: Tones.line },
  title: { ...Fonts.weight500_14, color: Tones.ink },
  description: { ...Fonts.weight300_12, color: Tones.ink2 },
  dot: { color: Tones.frame },
});
