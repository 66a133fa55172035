import { restartApp } from '@platform/restart';
import { splash } from '@platform/splash';
import { useEffect } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

/** What shows when the app could not start. It stands on nothing that may have failed. */
export function StartFailure() {
  useEffect(() => splash.hide(), []);
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>
        The app could not start. Please check your connection and try again.
      </Text>
      <Button title="Try again" onPress={restartApp} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 32, gap: 16, backgroundColor: 'white' },
  text: { fontSize: 16, textAlign: 'center' },
});
