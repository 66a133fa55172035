import { useLocalize } from '@vd/base/locale/useLocalize';
import { VerificationStep } from '@vd/domain/verification/verificationCodes';
import { FlowHeader } from '../FlowHeader';
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds';

interface Props {
  /** The key of a text. */
  title: string;
  verificationStep: VerificationStep;
  onBack: () => void;
  onClose: () => void;
}

export function VAHeader({ title, verificationStep, onBack, onClose }: Props) {
  const { formatMessage } = useLocalize();
  const isBack = verificationStep === VerificationStep.OtpVerification;
  return (
    <FlowHeader
      ids={VERIFIED_AGENTS_VIEWS_IDS.HEADER}
      title={formatMessage({ id: title })}
      isBack={isBack}
      onPress={isBack ? onBack : onClose}
    />
  );
}
