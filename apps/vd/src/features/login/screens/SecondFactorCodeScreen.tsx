import { useCountdown } from '@vd/base/hooks/useCountdown';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { MfaMode } from '@vd/domain/session/mfa';
import { convertToMinutesSeconds, getMfaModeText, getVerifyMfaError } from '@vd/domain/session/mfa';
import { openMainScreens } from '@vd/domain/session/openMainScreens';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LoginPage } from '../components/LoginPage';
import { getLoginErrorText } from '../getLoginErrorText';

const codeLength = 6;
/** Before another code may be asked for, in seconds. */
const resendDelay = 60;

interface Props {
  route: { params: { mode: MfaMode; recipient: string } };
}

/** Sends a code, and lets the agent in who types it. */
export const SecondFactorCodeScreen = observer(({ route }: Props) => {
  const { mode, recipient } = route.params;
  const store = useStore();
  const { initiateSession } = useAnalytics();
  const { auth } = store;
  const { formatMessage } = useLocalize();
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState('');
  const { left, restart } = useCountdown(resendDelay);

  useEffect(() => {
    auth.resendMfa(mode);
  }, [auth, mode]);

  const verify = (otp: string) =>
    auth.verifyOtp({
      otp,
      mfaType: mode,
      successCallback: () => {
        initiateSession();
        openMainScreens(store);
      },
      failureCallback: (error) => setFailure(getVerifyMfaError(formatMessage, error)),
      postAuthErrorCallback: (error) => setFailure(getLoginErrorText(formatMessage, error)),
    });

  const type = (text: string) => {
    // A field that is not editable meanwhile would take the keyboard from the next attempt.
    if (auth.verifyOtpStatus.loading) return;
    const digits = text.replace(/\D/g, '').slice(0, codeLength);
    setCode(digits);
    setFailure('');
    if (digits.length === codeLength && digits !== code) verify(digits);
  };

  const resend = () => {
    setCode('');
    setFailure('');
    restart();
    auth.resendMfa(mode);
  };

  const isSent = !auth.resendMfaStatus.error;
  const sent = {
    id: recipient ? 'mfa.code_sent_to' : 'mfa.code_sent',
    mode: getMfaModeText(formatMessage, mode),
  };
  return (
    <LoginPage>
      <Text type="bodyRegular1">
        {isSent
          ? formatMessage({ id: sent.id }, { mode: sent.mode, recipient })
          : formatMessage({ id: 'mfa.code_not_sent' })}
      </Text>
      <Input
        id="mfa-code"
        label={formatMessage({ id: 'mfa.code' })}
        value={code}
        onChangeText={type}
        error={failure}
        autoFocus
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
      />
      <Button
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: 'common.confirm' }) }}
        disabled={code.length < codeLength}
        isPrimary
        isLoading={auth.verifyOtpStatus.loading}
        onPress={() => verify(code)}
      />
      <Button
        type={Button.types.Textonly}
        size={Button.sizes.Large}
        title={{
          name:
            left && isSent
              ? formatMessage({ id: 'mfa.resend_in' }, { time: convertToMinutesSeconds(left) })
              : formatMessage({ id: 'mfa.resend' }),
        }}
        disabled={left > 0 && isSent}
        isLoading={auth.resendMfaStatus.loading}
        onPress={resend}
      />
    </LoginPage>
  );
});
