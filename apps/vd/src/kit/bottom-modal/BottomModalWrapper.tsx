import { NavigationContext } from '@react-navigation/native';
import { Gateway } from '@vd/shell/overlays/bottom-sheet/Gateway';
import { useContext, useState } from 'react';
import { Sheet, type SheetProps } from './Sheet';
import { SHEETS } from './SheetHost';

export interface BottomModalWrapperProps extends Omit<SheetProps, 'onClose'> {
  /** However the sheet was closed. Its owner is to clear `isVisible` here. */
  onDismiss?: () => void;
}

/** A sheet over the whole app. It opens and closes whenever `isVisible` changes. */
export function BottomModalWrapper({ isVisible, onDismiss, ...sheet }: BottomModalWrapperProps) {
  const navigation = useContext(NavigationContext);
  const [shown, setShown] = useState({ isVisible: false, isMounted: false });
  if (shown.isVisible !== isVisible) {
    setShown({ isVisible, isMounted: isVisible || shown.isMounted });
  }
  if (!shown.isMounted) return null;

  const handleClose = () => {
    setShown((now) => ({ ...now, isMounted: false }));
    onDismiss?.();
  };
  return (
    <Gateway into={SHEETS}>
      <NavigationContext value={navigation}>
        <Sheet {...sheet} isVisible={isVisible} onClose={handleClose} />
      </NavigationContext>
    </Gateway>
  );
}
