import { renderWithBold } from '@feature/verified-agent/modal/renderWithBold';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { getCountryCode } from '@vd/base/constants/countries';
import { useCountdown } from '@vd/base/hooks/useCountdown';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { OtpStatus } from '@vd/domain/session/loginErrors';
import { useStore } from '@vd/domain/useStore';
import { agentVerificationOf } from '@vd/domain/verification/agentVerificationOf';
import { sanitizeInput } from '@vd/domain/verification/licenseTexts';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { otpErrorIds } from './otpErrorIds';
import { VAFooter } from './VAFooter';
import { VAPage } from './VAPage';
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.OTP_VERIFICATION;
const OTP_LENGTH = 6;
const RESEND_TIMER_SECONDS = 60;

/** The code has been sent. Who types it owns the licence. */
export const OTPVerification = observer(() => {
  const verification = agentVerificationOf(useStore());
  const { maskMobileNumber, otpInfo, updateInfo, isCodeAccepted } = verification;
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { left, restart } = useCountdown(RESEND_TIMER_SECONDS);
  const [code, setCode] = useState('');
  const [errorId, setErrorId] = useState<string>();
  const isBusy = otpInfo.loading || updateInfo.loading;

  const text = (id: string, values?: Record<string, string | number>) =>
    formatMessage({ id: `agent_verification_modal.otp_step.${id}` }, values);

  const verify = async () => {
    if (isBusy) return;
    setErrorId(undefined);
    // A code is good only once: what follows it can be tried again without.
    if (!isCodeAccepted) {
      const status = await verification.verifyOtp(code);
      if (status !== OtpStatus.Success) {
        setErrorId(status && otpErrorIds.checking[status]);
        return;
      }
    }
    if (!(await verification.updateAgentLicense())) {
      setErrorId('agent_verification_modal.otp_step.error.not_saved');
    }
  };

  const resend = async () => {
    setCode('');
    const status = await verification.sendOtp();
    setErrorId(status && otpErrorIds.sending[status]);
    if (status === OtpStatus.Success) restart();
  };

  return (
    <VAPage
      testID={ids.CONTAINER}
      footer={
        <VAFooter
          footerText={`agent_verification_modal.otp_step.${isCodeAccepted ? 'retry' : 'verify'}`}
          disabled={isBusy || code.length < OTP_LENGTH}
          showLoading={isBusy}
          onSubmit={verify}
        />
      }
    >
      <View testID={ids.SENT_MESSAGE_TEXT}>
        {renderWithBold(text('sent', { number: `${getCountryCode()} ${maskMobileNumber}` }))}
      </View>
      <TextField error={!!errorId} disabled={isCodeAccepted}>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title testID={ids.INPUT_TITLE_TEXT}>
            {text('code')}
          </TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            testID={ids.INPUT_FIELD}
            value={code}
            onChangeText={(typed) => {
              setCode(sanitizeInput(typed, OTP_LENGTH));
              setErrorId(undefined);
            }}
            autoFocus
            inputMode="numeric"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
          />
        </TextField.InputLayout>
        {errorId && (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText testID={ids.ERROR_TEXT}>
              {formatMessage({ id: errorId })}
            </TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        )}
      </TextField>
      {!isCodeAccepted && (
        <View style={{ alignItems: 'flex-start' }}>
          <Text typography="body/s" testID={ids.DIDNT_RECEIVE_TEXT}>
            {text('not_received')}
          </Text>
          <Button
            type="link"
            disabled={left > 0 || isBusy}
            onPress={resend}
            style={{ paddingHorizontal: 0, paddingVertical: spacing('x2') }}
          >
            <Button.Text testID={ids.RESEND_BUTTON_TEXT}>
              {left > 0 ? text('resend_in', { seconds: left }) : text('resend')}
            </Button.Text>
          </Button>
        </View>
      )}
    </VAPage>
  );
});
OTPVerification.displayName = 'OTPVerification';
