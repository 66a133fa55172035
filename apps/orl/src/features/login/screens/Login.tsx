/*
 * Shows the email and password form and logs the agent in with it. Typing runs through
 * `useTextInput`, which also clears that field's error; a submit runs `check`, then `logIn`. After
 * a successful login the stored user is replaced, the screen closes and an event tells the rest of
 * the app. A failure goes to `showError`, which fills the notice that `LoginPage` displays.
 */
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { keepLogin } from '@orl/domain/session/keepLogin';
import { ON_LOGIN_SUCCESS_EVENT } from '@orl/domain/session/loginEvents';
import { session } from '@orl/domain/session/signOut';
import { Button } from '@orl/kit/Button';
import { FloatingLabelInput } from '@orl/kit/FloatingLabelInput';
import { Progress } from '@orl/kit/Progress';
import { showDialog } from '@platform/dialogs';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { DeviceEventEmitter, Keyboard, StyleSheet, type TextInput } from 'react-native';
import { EmailField, emailError, isEmptyString } from '../EmailField';
import { LoginPage } from '../LoginPage';
import { useLoginError } from '../useLoginError';
import { useTextInput } from '../useTextInput';

export function Login({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const { authenticator } = useAppContext();
  const passwordField = useRef<TextInput>(null);
  const [wrongEmail, setWrongEmail] = useState<string>();
  const [wrongPassword, setWrongPassword] = useState<string>();
  // The email is trimmed while it is typed, the password is not, as spaces may belong to it. Both
  // texts are undefined until the first change, hence the empty defaults.
  const [email = '', changeEmail] = useTextInput(setWrongEmail, true);
  const [password = '', changePassword] = useTextInput(setWrongPassword);
  const [isBusy, setBusy] = useState(false);
  const { notice, showError } = useLoginError();

  function check() {
    // Both fields are examined before either result is used, so an empty form shows two messages
    // at once. An undefined message clears the one shown before.
    const emailMessage = emailError(email);
    const passwordMessage = isEmptyString(password) ? t('password_field_required') : undefined;
    setWrongEmail(emailMessage);
    setWrongPassword(passwordMessage);
    return !emailMessage && !passwordMessage;
  }

  async function logIn() {
    Keyboard.dismiss();
    // The busy test matters although the button gives way to the progress: the keyboard's "go" on
    // the password field still calls `logIn`.
    if (isBusy || !check()) return;
    if (!authenticator) return showDialog({ title: t('login_unavailable') });
    setBusy(true);
    notice.setError(false);
    try {
      const login = await authenticator.emailLogin(email, password);
      // This comes before `keepLogin`, so the former agent's stored user is gone by the time the
      // new login is kept. If either step fails, the screen stays open and the error is shown.
      await StringifyAsyncStorage.removeItem(StringifyAsyncStorage.KEY.user); // who was here before
      await keepLogin(login);
      session.invalidUser = false;
      navigation.getParent()?.goBack();
      DeviceEventEmitter.emit(ON_LOGIN_SUCCESS_EVENT);
    } catch (error) {
      showError(error);
    } finally {
      // Runs after success and failure alike, so the button comes back. The early returns above
      // happen before busy is set.
      setBusy(false);
    }
  }

  return (
    <LoginPage notice={notice}>
      <EmailField
        value={email}
        onChangeText={changeEmail}
        errorMessage={wrongEmail}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FloatingLabelInput
        ref={passwordField}
        type="password"
        label={t('password_label')}
        iconName="lock"
        value={password}
        onChangeText={changePassword}
        errorMessage={wrongPassword}
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={logIn}
      />
      {isBusy ? (
        <Progress style={styles.busy} />
      ) : (
        <Button.Contained title={t('login_text')} onPress={logIn} />
      )}
      <Button
        title={t('forgot_your_password')}
        onPress={() => navigation.navigate('ForgotPassword')}
        textStyle={styles.forgot}
      />
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  busy: { height: 48 },
  forgot: { ...Fonts.weight500_14, color: Colors.tintColor },
});
