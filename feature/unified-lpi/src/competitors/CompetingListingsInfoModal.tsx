import { useTranslate } from '@core/i18n';
import { Modal } from '@tessel/modal';
import { Text } from '@tessel/text';
import { LCATranslation } from '../LCATranslation';

interface Props {
  isVisible: boolean;
  onDismiss: () => void;
}

export function CompetingListingsInfoModal({ isVisible, onDismiss }: Props) {
  const t = useTranslate(LCATranslation.namespace);
  return (
    <Modal isVisible={isVisible} position="center" onDismiss={onDismiss}>
      <Modal.Header>
        <Modal.Header.Title>{t('competing_listings.info_modal.title')}</Modal.Header.Title>
        <Modal.Header.Button onPress={onDismiss} />
      </Modal.Header>
      <Modal.Body>
        <Text typography="body/xs" color="text/active/secondary">
          {t('competing_listings.info_modal.description')}
        </Text>
      </Modal.Body>
    </Modal>
  );
}
