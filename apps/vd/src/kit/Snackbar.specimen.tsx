import { Snackbar } from '@vd/kit/Snackbar';
import { StyleSheet, View } from 'react-native';

export const Message = () => (
  <View style={styles.screen}>
    <Snackbar visible message="Your listing is live." />
  </View>
);

export const Action = () => (
  <View style={styles.screen}>
    <Snackbar
      visible
      message="You are offline. Some of what you see may be out of date."
      actionText="Refresh"
    />
  </View>
);

const styles = StyleSheet.create({ screen: { height: 100 } });
