import { Button } from '@tessel/button';
import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';

interface Props {
  items: readonly unknown[];
  status: 'loading' | 'loadingMore' | 'loaded' | 'failed';
  retry: () => void;
  retryText: string;
}

/** Stands at the end of a list of `usePages` while its next page loads, or after that has failed. */
export function PagesFooter({ items, status, retry, retryText }: Props) {
  const { spacing } = useTessel();
  const hasFailed = status === 'failed' && items.length > 0;
  if (!hasFailed && status !== 'loadingMore') return null;
  return (
    <View style={{ alignItems: 'center', paddingVertical: spacing('x4') }}>
      {hasFailed ? (
        <Button small type="secondary" onPress={retry}>
          <Button.Text>{retryText}</Button.Text>
        </Button>
      ) : (
        <Spinner />
      )}
    </View>
  );
}
