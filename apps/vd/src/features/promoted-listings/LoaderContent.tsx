import { Loader } from '@vd/kit/Loader';
import { StyleSheet, View } from 'react-native';

export const LoaderContent = () => (
  <View style={styles.container}>
    <Loader size="large" />
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
