import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VerificationStep } from '../verificationCodes';
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.HEADER;

interface Props {
  /** The key of a text. */
  title: string;
  verificationStep: VerificationStep;
  onBack: () => void;
  onClose: () => void;
}

export function VAHeader({ title, verificationStep, onBack, onClose }: Props) {
  const { spacing } = useTessel();
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  const isBack = verificationStep === VerificationStep.OtpVerification;
  return (
    <Surface
      {...injectViewId(ids.CONTAINER)}
      backgroundColor="fill/neutral/secondary"
      style={[
        styles.bar,
        { gap: spacing('x3'), padding: spacing('x3'), paddingTop: top + spacing('x3') },
      ]}
    >
      <RoundButton
        small
        testID={ids.BACK_BUTTON}
        aria-label={formatMessage({ id: isBack ? 'kit.back' : 'kit.close' })}
        onPress={isBack ? onBack : onClose}
      >
        {isBack ? <ArrowLeftOutline /> : <CrossedLargeCloseOutline />}
      </RoundButton>
      <Text typography="title/xs" role="heading" testID={ids.TITLE_TEXT} style={styles.title}>
        {formatMessage({ id: title })}
      </Text>
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
