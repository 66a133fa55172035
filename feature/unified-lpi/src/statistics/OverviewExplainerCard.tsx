import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  description: string;
  icon: ReactNode;
}

export function OverviewExplainerCard({ title, description, icon }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.card, { gap: spacing('x3') }]}>
      {icon}
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/s">{title}</Text>
        <Text typography="body/s" color="text/active/secondary">
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
});
