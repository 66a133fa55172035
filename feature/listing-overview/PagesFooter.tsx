import { Button } from '@tessel/button';
import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { useLocalize } from './useLocalize';
import type { usePages } from './usePages';

type Props = Pick<ReturnType<typeof usePages>, 'items' | 'status' | 'retry'>;

/** Stands at the end of a list while its next page loads, or after that has failed. */
export function PagesFooter({ items, status, retry }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const hasFailed = status === 'failed' && items.length > 0;
  if (!hasFailed && status !== 'loadingMore') return null;
  return (
    <View style={{ alignItems: 'center', paddingVertical: spacing('x4') }}>
      {hasFailed ? (
        <Button small type="secondary" onPress={retry}>
          <Button.Text>{formatMessage({ id: 'error.retry' })}</Button.Text>
        </Button>
      ) : (
        <Spinner />
      )}
    </View>
  );
}
