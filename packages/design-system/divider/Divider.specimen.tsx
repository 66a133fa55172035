import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import { Divider } from './Divider';

export const Horizontal = () => <Divider />;

export const Vertical = () => (
  <View style={styles.row}>
    <Text>3 bedrooms</Text>
    <Divider isVertical />
    <Text>2 bathrooms</Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
