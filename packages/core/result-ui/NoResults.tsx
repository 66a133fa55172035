import { EmptyState } from '@tessel/empty-state';
import { StyleSheet, View } from 'react-native';
import { NothingToSee } from './NothingToSee';

export const NoResults = () => (
  <EmptyState
    picture={
      <View style={styles.picture}>
        <NothingToSee />
      </View>
    }
    title="No results found"
  />
);

const styles = StyleSheet.create({ picture: { width: 196, height: 115 } });
