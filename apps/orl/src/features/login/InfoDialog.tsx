import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Button } from '@orl/kit/Button';
import { Modal } from '@tessel/modal';
import type { PropsWithChildren } from 'react';

interface Props extends PropsWithChildren {
  /** What it is about. */
  'aria-label': string;
  isVisible: boolean;
  onClose: () => void;
  testId?: string;
}

/** Something to read, over a dimmed screen. */
export const InfoDialog = ({ onClose, testId = '', children, ...modal }: Props) => (
  <Modal {...modal} onDismiss={onClose}>
    <Modal.Body style={{ gap: 24 }}>
      {children}
      <Button.Contained
        title={t('ok')}
        onPress={onClose}
        {...useTestUtils().injectTestId(testId)}
      />
    </Modal.Body>
  </Modal>
);
