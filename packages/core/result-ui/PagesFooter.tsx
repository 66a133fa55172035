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
  // An empty list says itself how it stands.
  if (items.length === 0 || status === 'loaded') return null;
  return (
    <View style={{ alignItems: 'center', paddingVertical: spacing('x4') }}>
      {status === 'failed' ? (
        <Button small type="secondary" onPress={retry}>
          <Button.Text>{retryText}</Button.Text>
        </Button>
      ) : (
        <Spinner />
      )}
    </View>
  );
}
