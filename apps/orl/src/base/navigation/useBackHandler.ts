import { onBackPress } from '@platform/back-button';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/**
 * Ties the back action of a screen to the phone's back button. The handler returns true for a press
 * that it has answered. It is not asked while another screen lies above its own.
 */
export function useBackHandler(handler: () => boolean) {
  const navigation = useContext(NavigationContext);
  const handle = useEffectEvent(() => navigation?.isFocused() !== false && handler());
  useEffect(() => onBackPress(() => handle()), []);
}
