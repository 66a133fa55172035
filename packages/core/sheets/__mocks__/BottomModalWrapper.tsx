import { useEffect, useRef, useState } from 'react';
import { Pressable } from 'react-native';
import type { BottomModalWrapperProps } from '../BottomModalWrapper';

/** A sheet opens and closes at once: no phone measures it in a test. A press beside it closes it, too. */
export function BottomModalWrapper({ isVisible, onDismiss, children }: BottomModalWrapperProps) {
  const [wasVisible, setWasVisible] = useState(false);
  const [isOpen, setOpen] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setOpen(isVisible);
  }
  const wasOpen = useRef(false);
  useEffect(() => {
    if (wasOpen.current && !isOpen) onDismiss?.();
    wasOpen.current = isOpen;
  }, [isOpen, onDismiss]);
  return (
    isOpen && (
      <>
        <Pressable testID="beside-sheet" onPress={() => setOpen(false)} />
        {children}
      </>
    )
  );
}
