import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Gives its children what the keyboard leaves of the screen. */
export const KeyboardRoom = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={30} style={styles.screen}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
