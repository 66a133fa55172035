import { Button } from '@orl/kit/button';
import { FloatingLabelInput } from '@orl/kit/floating-label-input';
import { Icon } from '@orl/kit/icon';
import { Progress } from '@orl/kit/progress';
import { Text } from '@orl/kit/text';
import { useAppContext } from '@orl/shell/app-context';
import { t } from '@orl/shell/texts';
import { Colors, Fonts, IMAGES } from '@orl/shell/theme';
import { showDialog } from '@platform/dialogs';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Keyboard, StyleSheet } from 'react-native';
import { codeOf } from '../ERRORS';
import { emailError } from '../emailCheck';
import { InfoDialog } from '../InfoDialog';
import { LoginErrorMessageBox } from '../LoginErrorMessageBox';
import { LoginPage } from '../LoginPage';
import { useTextInput } from '../useTextInput';

export function ForgotPassword({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const { authenticator } = useAppContext();
  const [wrongEmail, setWrongEmail] = useState<string>();
  const [email = '', changeEmail] = useTextInput(setWrongEmail, true);
  const [isBusy, setBusy] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isRefused, setRefused] = useState(false);
  const [isSent, setSent] = useState(false);

  async function submit() {
    Keyboard.dismiss();
    const message = emailError(email);
    setWrongEmail(message);
    if (message || isBusy) return;
    if (!authenticator) return showDialog({ title: t('login_unavailable') });
    setBusy(true);
    try {
      await authenticator.resetPassword(email);
      setSent(true); // the form has done its work and stays as it is
    } catch (error) {
      setBusy(false);
      setRefusal(codeOf(error));
      setRefused(true);
    }
  }

  return (
    <LoginPage
      notice={<LoginErrorMessageBox error={isRefused} setError={setRefused} message={refusal} />}
    >
      <Image source={IMAGES.brandingLogo} resizeMode="contain" style={styles.logo} />
      <Text style={styles.text}>{t('reset_password_description')}</Text>
      <FloatingLabelInput
        label={t('email_label')}
        iconName="email"
        value={email}
        onChangeText={changeEmail}
        errorMessage={wrongEmail}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      {isBusy ? (
        <Progress style={styles.busy} />
      ) : (
        <Button.Contained title={t('reset_password_submit')} onPress={submit} />
      )}
      <Button title={t('reset_password_back')} onPress={navigation.goBack} />
      <InfoDialog isVisible={isSent} onClose={navigation.goBack}>
        <Icon iconName="check_circle" style={styles.done} />
        <Text role="heading" style={styles.title}>
          {t('reset_password_sent_title')}
        </Text>
        <Text style={styles.text}>{t('reset_password_sent_description')}</Text>
      </InfoDialog>
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  logo: { width: 160, height: 40 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  busy: { height: 48 },
  done: { fontSize: 56, textAlign: 'center', color: Colors.visibility1st },
  title: { ...Fonts.weight700_20, color: Colors.text },
});
