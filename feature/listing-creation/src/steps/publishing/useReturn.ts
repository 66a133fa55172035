import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Tells when the agent comes back to the screen, and not when it opens. */
export function useReturn(onReturn: () => void) {
  const hasLeft = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) comeBack();
      return () => {
        hasLeft.current = true;
      };
    }, []),
  );
}
