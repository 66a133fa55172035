import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { counted } from './counted';
import { TesselCompactModal } from './index';

interface Props {
  isVisible: boolean;
  /** How many are suspended. */
  photos: number;
  onClose: () => void;
  onProceed?: () => void;
  /** The test ids of the parts begin with it. */
  id: string;
}

/** Warns that buyers will not see all photos. Both buttons close it. */
export function SuspendedAlertModal({ isVisible, photos, onClose, onProceed, id }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={counted(t, 'suspended_images_alert_modal_heading', { suspendedImages: photos })}
      onClose={onClose}
      dataAutomationId={id}
    >
      <TesselCompactModal.Body dataAutomationId={`${id}-body`} style={{ gap: spacing('x3') }}>
        <Text typography="body/s">{t('suspended_images_alert_modal_message_one')}</Text>
        <Text typography="body/s">{t('suspended_images_alert_modal_message_two')}</Text>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id={`${id}-footer-buttons`}
        primaryLabel={t('suspended_images_alert_modal_cta_proceed')}
        onPressPrimary={() => {
          onClose();
          onProceed?.();
        }}
        secondaryLabel={t('cancel')}
        onPressSecondary={onClose}
      />
    </TesselCompactModal>
  );
}
