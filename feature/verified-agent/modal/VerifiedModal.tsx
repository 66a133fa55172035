import { useTranslate } from '@core/i18n';
import { CardSheet } from '@core/sheets/CardSheet';
import { Banner } from '@tessel/banner';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { renderWithBold } from './renderWithBold';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Without it the agent can only read. */
  onActionButtonPress?: () => void;
  /** Says that the agent's records are still on their way. */
  showBanner?: boolean;
}

const points = ['badge', 'identity', 'license'];

/** What a verified profile is good for, and what the agent needs for it. */
export function VerifiedModal({ visible, onClose, onActionButtonPress, showBanner }: Props) {
  const t = useTranslate('VerifiedAgent');
  const { spacing } = useTessel();
  return (
    <CardSheet
      title={t('verified_agent_modal_title')}
      titleTestID="verified-agent-modal-title"
      isVisible={visible}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      <View style={{ gap: spacing('x3') }}>
        {showBanner && <Banner body={t('verified_agent_modal_banner')} />}
        {points.map((point) => renderWithBold(t(`verified_agent_modal_${point}`), point))}
        {onActionButtonPress && (
          <Button onPress={onActionButtonPress}>
            <Button.Text>{t('verified_agent_modal_button')}</Button.Text>
          </Button>
        )}
      </View>
    </CardSheet>
  );
}
