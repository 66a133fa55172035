import { Colors } from '@orl/shell/theme';
import { FormScrollView } from '@platform/form-scroll-view';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PICS } from './PICS';

interface Props extends PropsWithChildren {
  /** Lies across the bottom, above the bar. */
  notice: ReactNode;
}

/** A form of the login, which stays clear of the keyboard. */
export const LoginPage = ({ notice, children }: Props) => (
  <View style={styles.page}>
    <FormScrollView contentContainerStyle={styles.form}>{children}</FormScrollView>
    <PICS />
    {notice}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  form: { gap: 16, padding: 24 },
});
