import { Colors, IMAGES } from '@orl/shell/theme';
import { FormScrollView } from '@platform/form-scroll-view';
import type { ComponentProps, PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoginErrorMessageBox } from './LoginErrorMessageBox';
import { PICS } from './PICS';

interface Props extends PropsWithChildren {
  notice: ComponentProps<typeof LoginErrorMessageBox>;
}

/** A form of the login, which stays clear of the keyboard. */
export const LoginPage = ({ notice, children }: Props) => (
  <View style={styles.page}>
    <FormScrollView contentContainerStyle={styles.form}>
      <Image source={IMAGES.brandingLogo} resizeMode="contain" style={styles.logo} />
      {children}
    </FormScrollView>
    <PICS />
    <LoginErrorMessageBox {...notice} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  form: { gap: 16, padding: 24 },
  logo: { width: 160, height: 40 },
});
