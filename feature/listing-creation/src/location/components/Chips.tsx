import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** Choices side by side, beneath their name. */
export function Chips({ title, subtitle, children }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={{ gap: spacing('x3'), marginBottom: spacing('x2') }}>
      <View style={[styles.row, { gap: spacing('x1') }]}>
        <Text typography="label/s">{title}</Text>
        {subtitle && <Text typography="label/xs">{subtitle}</Text>}
      </View>
      <View style={[styles.row, { gap: spacing('x2') }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
