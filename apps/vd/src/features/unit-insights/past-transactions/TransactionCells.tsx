import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TransactionColumn } from './transactionColumns';

interface Props {
  columns: readonly TransactionColumn[];
  children: (column: TransactionColumn) => ReactNode;
}

/** A line of the table: columns of one width, with a rule between them. */
export function TransactionCells({ columns, children }: Props) {
  const { color, spacing } = useTessel();
  const cell = {
    width: `${100 / columns.length}%`,
    paddingVertical: spacing('x2'),
    paddingHorizontal: spacing('x2'),
    borderColor: color('border/active/secondary'),
  } as const;
  return (
    <View style={[styles.line, { paddingHorizontal: spacing('x2') }]}>
      {columns.map((column, index) => (
        <View key={column.key} style={[cell, index < columns.length - 1 && styles.ruled]}>
          {children(column)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  ruled: { borderRightWidth: 1 },
});
