import { type ModalProps, Modal as SystemModal } from 'react-native';
import { useIsInSight } from './useIsInSight';

/** A window above the app. It is gone while another screen lies over its own. */
export function Modal({ visible = true, onDismiss, ...modal }: ModalProps) {
  const isInSight = useIsInSight();
  return (
    <SystemModal
      {...modal}
      visible={visible && isInSight}
      // One that gives way to another screen is still open to its owner.
      onDismiss={() => (!visible || isInSight) && onDismiss?.()}
    />
  );
}
