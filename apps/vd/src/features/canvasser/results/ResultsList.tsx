import { useTessel } from '@tessel/theme';
import noCondo from '@vd/artwork/packed/noCondo.svg';
import { EmptyState } from '@vd/kit/empty-state';
import { useLocalize } from '@vd/shell/locale';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';
import { PropertyCard } from './PropertyCard';
import type { ProspectCardData } from './prospectCard';

interface Props {
  properties: readonly ProspectCardData[];
  isLoading: boolean;
  onLoadMore: () => void;
  /** Below the last card. */
  footer: ReactElement | null;
}

/** The homes that were found. */
export function ResultsList({ properties, isLoading, onLoadMore, footer }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <FlatList
      data={properties}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <PropertyCard data={item} />}
      ItemSeparatorComponent={() => <View style={{ height: spacing('x3') }} />}
      contentContainerStyle={[styles.list, { padding: spacing('x4') }]}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={footer}
      ListEmptyComponent={
        isLoading ? (
          <Placeholder />
        ) : (
          <View style={styles.empty}>
            <EmptyState
              imageSource={noCondo}
              title={formatMessage({ id: 'canvasser.results.no_prospects' })}
              body={formatMessage({ id: 'canvasser.results.try_adjusting' })}
            />
          </View>
        )
      }
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={50}
      windowSize={10}
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  empty: { flex: 1, justifyContent: 'center' },
});
