import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { RequestFailure } from '@vd/base/network/failures';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { isServiceOutage } from '@vd/base/utilities/serviceOutage';
import { validations } from '@vd/base/utilities/validation/validations';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { Input } from '@vd/kit/Input';
import { Snackbar } from '@vd/kit/Snackbar';
import { Text } from '@vd/kit/text/Text';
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
  const address = email.trim(); // many keyboards put a blank behind what they suggest

  const reset = async () => {
    setOutcome(undefined);
    await auth.resetPassword({ email: address });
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
          onChangeText={(text) => {
            setEmail(text);
            setOutcome(undefined);
          }}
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
          disabled={!validations.email(address)}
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
