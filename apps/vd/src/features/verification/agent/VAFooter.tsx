import { links } from '@platform/links';
import { Button } from '@tessel/button';
import { Divider } from '@tessel/divider';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { agentVerificationOf } from '@vd/domain/verification/agentVerificationOf';
import { VerificationStep } from '@vd/domain/verification/verificationCodes';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.FOOTER;

interface Props {
  onSubmit: () => void;
  /** The key of the button's text. */
  footerText: string;
  disabled?: boolean;
  showLoading?: boolean;
}

export const VAFooter = observer(({ onSubmit, footerText, disabled, showLoading }: Props) => {
  const { verificationStep } = agentVerificationOf(useStore());
  const { color, spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `agent_verification_modal.footer.${id}` });
  return (
    <View
      {...injectViewId(ids.CONTAINER)}
      style={{ paddingBottom: bottom, backgroundColor: color('fill/neutral/secondary') }}
    >
      <Divider />
      <View style={{ gap: spacing('x3'), padding: spacing('x4') }}>
        {verificationStep === VerificationStep.OtpVerification && (
          <Text typography="body/xs" testID={ids.INFO_TEXT}>
            {text('otp.info1')}
            <Text
              typography="body/xs"
              underline
              role="link"
              testID={ids.LINK_TEXT}
              onPress={() => links.open(text('lpeph.link'))}
            >
              {text('otp.info2')}
            </Text>
          </Text>
        )}
        <Button testID={ids.BUTTON} disabled={disabled} onPress={onSubmit}>
          {showLoading ? (
            <Spinner color="light" testID={ids.SPINNER} />
          ) : (
            <Button.Text testID={ids.BUTTON_TEXT}>{formatMessage({ id: footerText })}</Button.Text>
          )}
        </Button>
      </View>
    </View>
  );
});
VAFooter.displayName = 'VAFooter';
