import { useId } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { titleContext } from './useDialogTitle';
import { useIsInSight } from './useIsInSight';

/** A window above the app. It is gone while another screen lies over its own. */
export function Modal({ visible = true, onDismiss, children, ...modal }: ModalProps) {
  const isInSight = useIsInSight();
  const title = useId();
  // A phone has no such property, and needs none.
  const name = modal['aria-label'] ? undefined : { 'aria-labelledby': title };
  return (
    <SystemModal
      {...name}
      {...modal}
      visible={visible && isInSight}
      // One that gives way to another screen is still open to its owner.
      onDismiss={() => (!visible || isInSight) && onDismiss?.()}
    >
      <titleContext.Provider value={title}>{children}</titleContext.Provider>
    </SystemModal>
  );
}
