import { useEffect, useRef } from 'react';
import type { BottomModalWrapperProps } from '../BottomModalWrapper';

/** A sheet opens and closes at once: no phone measures it in a test. */
export function BottomModalWrapper({ isVisible, onDismiss, children }: BottomModalWrapperProps) {
  const wasVisible = useRef(false);
  useEffect(() => {
    if (wasVisible.current && !isVisible) onDismiss?.();
    wasVisible.current = isVisible;
  }, [isVisible, onDismiss]);
  return isVisible && children;
}
