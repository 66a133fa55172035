import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useStepTexts } from '../../fields/useStepTexts';

/** Names options that the agent may leave out. */
export function SectionHeader({ title, description }: { title: string; description?: string }) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  return (
    <View style={{ gap: spacing('x1') }}>
      <View style={[styles.row, { gap: spacing('x1') }]}>
        <Text typography="label/m">{title}</Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {t('auto_fill_v2_optional')}
        </Text>
      </View>
      {description && (
        <Text typography="caption/xs" color="text/active/secondary">
          {description}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline' } });
