import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { showDialog } from '@platform/dialogs';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { EmailField, emailError } from '../EmailField';
import { InfoDialog } from '../InfoDialog';
import { LoginPage } from '../LoginPage';
import { useLoginError } from '../useLoginError';
import { useTextInput } from '../useTextInput';

export function ForgotPassword({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const { authenticator } = useAppContext();
  const [wrongEmail, setWrongEmail] = useState<string>();
  const [email = '', changeEmail] = useTextInput(setWrongEmail, true);
  const [isBusy, setBusy] = useState(false);
  const [isSent, setSent] = useState(false);
  const { notice, showError } = useLoginError();

  async function submit() {
    Keyboard.dismiss();
    const message = emailError(email);
    setWrongEmail(message);
    if (message || isBusy) return;
    if (!authenticator) return showDialog({ title: t('login_unavailable') });
    setBusy(true);
    notice.setError(false);
    try {
      await authenticator.resetPassword(email);
      setSent(true); // the form has done its work and stays as it is
    } catch (error) {
      setBusy(false);
      showError(error);
    }
  }

  return (
    <LoginPage notice={notice}>
      <Text style={styles.text}>{t('reset_password_description')}</Text>
      <EmailField
        value={email}
        onChangeText={changeEmail}
        errorMessage={wrongEmail}
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      {isBusy ? (
        <Progress style={styles.busy} />
      ) : (
        <Button.Contained title={t('reset_password_submit')} onPress={submit} />
      )}
      <Button title={t('reset_password_back')} onPress={navigation.goBack} />
      <InfoDialog
        aria-label={t('reset_password_sent_title')}
        isVisible={isSent}
        onClose={navigation.goBack}
      >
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
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Tones.ink },
  busy: { height: 48 },
  done: { fontSize: 56, textAlign: 'center', color: Colors.visibility1st },
  title: { ...Fonts.weight700_20, color: Tones.ink },
});
