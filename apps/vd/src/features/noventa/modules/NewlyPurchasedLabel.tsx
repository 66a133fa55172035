import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';

/** Marks a module of the last days. It overlaps the line above it. */
export function NewlyPurchasedLabel() {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      backgroundColor="fill/success/primary"
      borderRadius="small"
      style={[styles.label, { paddingHorizontal: spacing('x2') }]}
    >
      <Text typography="caption/xs" color="text/success/secondary">
        {formatMessage({ id: 'noventa.newly_purchased' })}
      </Text>
    </Surface>
  );
}

const styles = StyleSheet.create({ label: { position: 'absolute', top: -10, right: 16 } });
