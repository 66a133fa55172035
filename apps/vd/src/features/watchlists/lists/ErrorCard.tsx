import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { DataNotFound } from '@vd/kit/artwork/pictures/DataNotFound';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { StyleSheet, View } from 'react-native';

/** Stands in the place of what could not be loaded. */
export function ErrorCard({ handleRefresh }: { handleRefresh: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={[styles.page, { gap: spacing('x4'), padding: spacing('x4') }]}>
      <EmptyState
        imageSource={<DataNotFound />}
        title={formatMessage({ id: 'trendwell.something_went_wrong' })}
        body={formatMessage({ id: 'trendwell.something_went_wrong_description' })}
        style={styles.block}
      />
      <Button type="primary" onPress={handleRefresh} style={styles.block}>
        <Button.Text>{formatMessage({ id: 'common.refresh' })}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  block: { width: '100%', maxWidth: 328 },
});
