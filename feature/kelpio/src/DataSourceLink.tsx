import { links } from '@platform/links';
import { Modal } from '@tessel/modal';
import { Text } from '@tessel/text';
import { useState } from 'react';
import { FaqLink } from './layout/FaqLink';
import { useTexts } from './useTexts';
import { FAQ_URL } from './vocabulary';

interface ModalProps {
  visible: boolean;
  onClose: () => void;
  onFaqPress: () => void;
}

function DataSourceModal({ visible, onClose, onFaqPress }: ModalProps) {
  const t = useTexts();
  return (
    <Modal isVisible={visible} onDismiss={onClose} testID="test-kelpio-data-source-modal">
      <Modal.Header>
        <Modal.Header.Title>{t('dataSource.title')}</Modal.Header.Title>
        <Modal.Header.Button onPress={onClose} />
      </Modal.Header>
      <Modal.Body>
        <Text typography="body/s">
          {t('dataSource.text.before')}
          <Text typography="body/s" underline role="link" onPress={onFaqPress}>
            {t('dataSource.text.link')}
          </Text>
          {t('dataSource.text.after')}
        </Text>
      </Modal.Body>
    </Modal>
  );
}

/** Says where the records come from. */
export function DataSourceLink() {
  const t = useTexts();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FaqLink text={t('dataSource.title')} onPress={() => setOpen(true)} />
      <DataSourceModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        onFaqPress={() => {
          setOpen(false);
          links.open(FAQ_URL);
        }}
      />
    </>
  );
}
