import { NavigationContext } from '@react-navigation/native';
import { Gateway } from '@vd/shell/overlays/bottom-sheet/Gateway';
import { useContext, useEffect, useRef, useState } from 'react';
import { Sheet, type SheetProps } from './Sheet';
import { SHEETS } from './SheetHost';

export interface BottomModalWrapperProps extends Omit<SheetProps, 'onClose'> {
  /** However the sheet was closed. Its owner is to clear `isVisible` here. */
  onDismiss?: () => void;
}

/** A sheet over the whole app. It opens and closes whenever `isVisible` changes. */
export function BottomModalWrapper({ isVisible, onDismiss, ...sheet }: BottomModalWrapperProps) {
  const navigation = useContext(NavigationContext);
  const [wasVisible, setWasVisible] = useState(false);
  const [isMounted, setMounted] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setMounted(true);
  }

  const wasMounted = useRef(false);
  useEffect(() => {
    if (wasMounted.current && !isMounted) onDismiss?.();
    wasMounted.current = isMounted;
  }, [isMounted, onDismiss]);

  return (
    isMounted && (
      <Gateway into={SHEETS}>
        <NavigationContext value={navigation}>
          <Sheet {...sheet} isVisible={isVisible} onClose={() => setMounted(false)} />
        </NavigationContext>
      </Gateway>
    )
  );
}
