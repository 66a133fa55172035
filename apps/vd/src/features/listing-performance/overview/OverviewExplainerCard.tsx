import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface OverviewExplainerCardProps {
  title: string;
  description: string;
  icon: ReactNode;
}

/** What a number or a mark stands for. */
export function OverviewExplainerCard({ title, description, icon }: OverviewExplainerCardProps) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.card, { gap: spacing('x3') }]}>
      {icon}
      <View style={styles.texts}>
        <Text typography="label/s">{title}</Text>
        <Text typography="body/xs">{description}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flexDirection: 'row' }, texts: { flex: 1 } });
