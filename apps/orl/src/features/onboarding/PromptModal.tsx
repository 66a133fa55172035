import { Modal } from '@tessel/modal';
import type { PropsWithChildren } from 'react';

interface Props extends PropsWithChildren {
  /** What it is about. */
  'aria-label': string;
  onClose: () => void;
}

/** A card over the dimmed screen. A touch beside it leaves it open. */
export const PromptModal = ({ onClose, children, ...modal }: Props) => (
  <Modal {...modal} isVisible onRequestClose={onClose}>
    <Modal.Body style={{ padding: 0 }}>{children}</Modal.Body>
  </Modal>
);
