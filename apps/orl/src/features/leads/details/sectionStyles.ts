import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { StyleSheet } from 'react-native';

/** How all sections of a lead name and say things. */
export const sectionStyles = StyleSheet.create({
  title: { ...Fonts.weight700_18, color: Colors.text01 },
  label: { ...Fonts.weight300_14, color: Colors.badgeGray, lineHeight: 24 },
  value: { ...Fonts.weight500_16, color: Colors.text01, lineHeight: 24, marginTop: 4 },
  separator: { height: 1, backgroundColor: Colors.separator },
});
