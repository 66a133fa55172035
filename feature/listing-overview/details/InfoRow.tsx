/*
 * Draws one line of a listing's details, with the label at the start and the value at the end.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  label: string;
  value: string | number;
}

export const InfoRow = ({ label, value }: Props) => (
  <View style={[styles.row, { gap: useTessel().spacing('x4') }]}>
    <Text typography="body/s" color="text/active/secondary">
      {label}
    </Text>
    <Text typography="label/s" style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The value may shrink, so a long one wraps within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  value: { flexShrink: 1, textAlign: 'right' },
});
