import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KelpioEmptyState } from './KelpioEmptyState';
import { KelpioErrorState } from './KelpioErrorState';

interface Props extends PropsWithChildren {
  isLoading?: boolean;
  isEmpty?: boolean;
  error?: unknown;
  onRetry?: () => void;
}

/** What came last stays in its place, under a veil, while something newer loads. */
export function KelpioDataState({ isLoading, isEmpty, error, onRetry, children }: Props) {
  const { color } = useTessel();
  if (error) return <KelpioErrorState onRetry={onRetry} />;
  if (isEmpty && !isLoading) return <KelpioEmptyState />;
  return (
    <View aria-busy={isLoading} style={styles.box}>
      {children}
      {isLoading && (
        <View
          style={[
            StyleSheet.absoluteFill,
            styles.veil,
            { backgroundColor: color('fill/transparency/primaryWhite') },
          ]}
        >
          <Spinner color="red" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 200 },
  veil: { alignItems: 'center', justifyContent: 'center' },
});
