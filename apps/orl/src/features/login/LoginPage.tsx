import { Colors } from '@orl/shell/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { PICS } from './PICS';

interface Props extends PropsWithChildren {
  /** Lies across the bottom, above the bar. */
  notice: ReactNode;
}

/** A form of the login, which stays clear of the keyboard. */
export const LoginPage = ({ notice, children }: Props) => (
  <View style={styles.page}>
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
    <PICS />
    {notice}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  form: { gap: 16, padding: 24 },
});
