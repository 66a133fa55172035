import { useState } from 'react';

interface Options {
  onConfirm: () => void;
  onCancel?: () => void;
}

/** The question before an action: whether it shows, and the two answers. */
export function useActionConfirm({ onConfirm, onCancel }: Options) {
  const [isVisible, setVisible] = useState(false);
  return {
    isVisible,
    show: () => setVisible(true),
    hide() {
      setVisible(false);
      onCancel?.();
    },
    confirm() {
      setVisible(false);
      onConfirm();
    },
  };
}
