import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { StyleSheet } from 'react-native';

/** How all sections of a lead name and say things. */
export const sectionStyles = StyleSheet.create({
  title: { ...Fonts.weight700_18, color: Tones.ink },
  label: { ...Fonts.weight300_14, color: Tones.ink2, lineHeight: 24 },
  value: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 24, marginTop: 4 },
});
