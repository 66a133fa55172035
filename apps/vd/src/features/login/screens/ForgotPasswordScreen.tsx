import { Button } from '@vd/kit/button';
import { Input } from '@vd/kit/input';
import { Snackbar } from '@vd/kit/snackbar';
import { Text } from '@vd/kit/text';
import { NO_INTERNET_ERROR } from '@vd/shell/constants/requests';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { RequestFailure } from '@vd/shell/network';
import { useTheme } from '@vd/shell/theme';
import { isServiceOutage } from '@vd/shell/utilities/serviceOutage';
import { validations } from '@vd/shell/utilities/validation';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LoginPage } from '../components/LoginPage';

function errorTextOf(error: unknown) {
  if (error === NO_INTERNET_ERROR) return 'login.network_unavailable';
  const isUnanswered = error instanceof RequestFailure && isServiceOutage(error);
  return isUnanswered ? 'common.unexpected_error' : 'login.error_email_notregistered';
}

export const ForgotPasswordScreen = observer(() => {
  const { auth } = useStore();
  const { formatMessage } = useLocalize();
  const [email, setEmail] = useState('');
  const [outcome, setOutcome] = useState<{ error?: string }>();
  const { resetPasswordFetchInfo: status } = auth;

  const reset = async () => {
    setOutcome(undefined);
    await auth.resetPassword({ email });
    setOutcome({ error: status.success ? undefined : errorTextOf(status.error) });
  };

  return (
    <>
      <LoginPage>
        <Text style={useTheme().forgotPassword.description}>
          {formatMessage({ id: 'login.enter_email' })}
        </Text>
        <Input
          id="forgot-password-email"
          label={formatMessage({ id: 'login.email_address' })}
          value={email}
          onChangeText={setEmail}
          error={outcome?.error && formatMessage({ id: outcome.error })}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          textContentType="emailAddress"
        />
        <Button
          id="forgot-password-button"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'login.reset_password' }) }}
          disabled={!validations.email(email)}
          isPrimary
          isLoading={status.loading}
          onPress={reset}
        />
      </LoginPage>
      <Snackbar
        visible={!!outcome && !outcome.error}
        message={formatMessage({ id: 'login.check_your_email' })}
        actionText={formatMessage({ id: 'common.ok' })}
        onActionPress={() => setOutcome(undefined)}
      />
    </>
  );
});
