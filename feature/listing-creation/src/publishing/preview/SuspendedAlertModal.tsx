import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { TesselCompactModal } from '../../widgets';

interface Props {
  isVisible: boolean;
  /** How many are suspended. */
  photos: number;
  onClose: () => void;
  onProceed?: () => void;
  id?: string;
}

export function SuspendedAlertModal({ isVisible, photos, onClose, onProceed, id }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const headline = `suspended_images_alert_modal_heading_${photos > 1 ? 'plural' : 'singular'}`;

  function proceed() {
    onProceed?.();
    onClose();
  }

  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t(headline, { suspendedImages: photos })}
      onClose={onClose}
    >
      <TesselCompactModal.Body dataAutomationId={id && `${id}-body`} style={{ gap: spacing('x4') }}>
        <Text typography="body/s">{t('suspended_images_alert_modal_message_one')}</Text>
        <Text typography="body/s">{t('suspended_images_alert_modal_message_two')}</Text>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id={id && `${id}-footer-buttons`}
        primaryLabel={t('suspended_images_alert_modal_cta_proceed')}
        onPressPrimary={proceed}
        secondaryLabel={t('cancel')}
        onPressSecondary={onClose}
      />
    </TesselCompactModal>
  );
}
