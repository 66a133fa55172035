import { Text } from '@tessel/text';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

export function WatchlistDeletedMessage() {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.page}>
      <Text typography="label/l" style={styles.text}>
        {formatMessage({ id: 'trendwell.watchlist_deleted_message' })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  text: { textAlign: 'center' },
});
