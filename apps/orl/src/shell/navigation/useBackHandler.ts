import { onBackPress } from '@platform/back-button';
import { useEffect, useEffectEvent } from 'react';

/**
 * Ties the back action of a screen to the phone's back button. The handler returns true for a press
 * that it has answered. Of several screens the one that was opened last is asked first.
 */
export function useBackHandler(handler: () => boolean) {
  const handle = useEffectEvent(handler);
  useEffect(() => onBackPress(() => handle()), []);
}
