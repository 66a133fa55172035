import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

/** Handles the phone's back button while the screen has the focus. True means handled. */
export const useFocusEffectBackHandler = (handler: () => boolean) =>
  useFocusEffect(
    useCallback(() => {
      const back = BackHandler.addEventListener('hardwareBackPress', handler);
      return () => back.remove();
    }, [handler]),
  );
