import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { TesselCompactModal } from '../../widgets';
import { counted } from '../cards/uploadCardStates';
import {
  galleryModuleValidationAtom,
  showSuspendedImagesModalAtom,
} from '../state/galleryValidation';

/** Warns on the way to the next step that buyers will not see all photos. */
export function SuspendedImagesAlertModal({ onProceed }: { onProceed: () => void }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const [isVisible, setVisible] = useAtom(showSuspendedImagesModalAtom);
  const { suspendedImages } = useAtomValue(galleryModuleValidationAtom);
  const close = () => setVisible(false);
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={counted(t, 'suspended_images_alert_modal_heading', { suspendedImages })}
      onClose={close}
      dataAutomationId="suspended-images"
    >
      <TesselCompactModal.Body
        dataAutomationId="suspended-images-body"
        style={{ gap: spacing('x3') }}
      >
        <Text typography="body/s">{t('suspended_images_alert_modal_message_one')}</Text>
        <Text typography="body/s">{t('suspended_images_alert_modal_message_two')}</Text>
      </TesselCompactModal.Body>
      <TesselCompactModal.Footer
        id="suspended-images-footer-buttons"
        primaryLabel={t('suspended_images_alert_modal_cta_proceed')}
        onPressPrimary={() => {
          close();
          onProceed();
        }}
        secondaryLabel={t('cancel')}
        onPressSecondary={close}
      />
    </TesselCompactModal>
  );
}
