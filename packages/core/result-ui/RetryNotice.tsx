import { EmptyState } from '@tessel/empty-state';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { NothingToSee } from './NothingToSee';

interface Props {
  title: string;
  description: string;
  retryText: string;
  onRetry: () => void;
  testID?: string;
}

/** Says in a feature's own words that something did not load, and offers to try again. */
export const RetryNotice = ({ title, description, retryText, onRetry, testID }: Props) => (
  <EmptyState
    picture={
      <View style={styles.picture}>
        <NothingToSee />
      </View>
    }
    title={title}
    body={description}
    action={retryText}
    onAction={onRetry}
    testID={testID}
    style={{ padding: useTessel().spacing('x4') }}
  />
);

const styles = StyleSheet.create({ picture: { width: 196, height: 115 } });
