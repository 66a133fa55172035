import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { NothingToSee } from './NothingToSee';

export const NoResults = () => (
  <View style={[styles.column, { gap: useTessel().spacing('x4') }]}>
    <View style={styles.picture}>
      <NothingToSee />
    </View>
    <Text typography="label/l">No results found</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: 196, height: 115 },
});
