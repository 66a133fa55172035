import { onBackPress } from '@platform/back-button';
import { type RefObject, useCallback, useEffect, useEffectEvent, useState } from 'react';

/** Lets the back button close an open sheet. The result is to be told every position of the sheet. */
export function useBottomSheetBackHandler(
  sheet: RefObject<{ close: () => void } | null>,
  onBack?: () => void,
) {
  const [isOpen, setOpen] = useState(false);

  const goBack = useEffectEvent(() => {
    sheet.current?.close();
    onBack?.();
  });
  useEffect(() => (isOpen ? onBackPress(() => goBack()) : undefined), [isOpen]);

  return useCallback((index: number) => setOpen(index >= 0), []);
}
