import { useFocusEffect } from '@react-navigation/native';
import { onBackPress } from '@vd/kit/bottom-modal/onBackPress';
import { useCallback } from 'react';

/** Handles the phone's back button while the screen has the focus. True means handled. */
export const useFocusEffectBackHandler = (handler: () => boolean) =>
  useFocusEffect(useCallback(() => onBackPress(handler), [handler]));
