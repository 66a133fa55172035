import { Button } from '@tessel/button';
import { Spinner } from '@tessel/spinner';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet } from 'react-native';

interface Props {
  info: { loadingMore: boolean; retry?: () => void };
}

/** The next page is on its way, or could not be had. */
export function MoreFooter({ info: { loadingMore, retry } }: Props) {
  const { formatMessage } = useLocalize();
  if (loadingMore) return <Spinner size="small" style={styles.footer} />;
  if (!retry) return null;
  return (
    <Button small type="secondary" onPress={retry} style={styles.footer}>
      <Button.Text>{formatMessage({ id: 'common.retry' })}</Button.Text>
    </Button>
  );
}

const styles = StyleSheet.create({ footer: { alignSelf: 'center', margin: 16 } });
