import { ActivityIndicator, StyleSheet, View } from 'react-native';

export const ResultLoadingIndicator = () => (
  <View style={styles.centre}>
    <ActivityIndicator size="large" />
  </View>
);

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
