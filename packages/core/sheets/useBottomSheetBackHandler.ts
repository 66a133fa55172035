import { onBackPress } from '@platform/back-button';
import { type RefObject, useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';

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
  // Before the sheet can be seen, so that no press goes to the page beneath it.
  useLayoutEffect(() => (isOpen ? onBackPress(() => goBack()) : undefined), [isOpen]);

  return useCallback((index: number) => setOpen(index >= 0), []);
}
