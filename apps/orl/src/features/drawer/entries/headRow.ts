import { Tones } from '@orl/base/theme/Tones';
import { StyleSheet } from 'react-native';

/** An entry at the top of the drawer, which stands on its own. */
export const headRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
  },
}).row;
