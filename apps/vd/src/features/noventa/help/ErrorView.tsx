import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

/** The agent could not be signed in. */
export function ErrorView({ onRefresh }: { onRefresh: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={{ gap: spacing('x4'), padding: spacing('x4') }}>
      <Text style={styles.text}>{formatMessage({ id: 'noventa.error' })}</Text>
      <Button onPress={onRefresh}>
        <Button.Text>{formatMessage({ id: 'noventa.refresh' })}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
