import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import type { MediaMenuAction } from './MediaMenuBottomSheet';

/** The menu of a medium. It opens once its rows are drawn, with the height that they need. */
export function useGalleryMenu() {
  const menuBottomSheetRef = useRef<BottomSheetHandle>(null);
  const [menuActions, openMenu] = useState<readonly MediaMenuAction[]>([]);
  useEffect(() => {
    if (menuActions.length > 0) menuBottomSheetRef.current?.open();
  }, [menuActions]);
  return { menuBottomSheetRef, menuActions, openMenu };
}
