import { onBackPress } from '@platform/back-button';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

/** Handles the phone's back button while the component is there. True means handled. */
export const useBackHandler = (handler: () => boolean) =>
  useEffect(() => onBackPress(handler), [handler]);

/** Handles the phone's back button while the screen has the focus. True means handled. */
export const useFocusEffectBackHandler = (handler: () => boolean) =>
  useFocusEffect(useCallback(() => onBackPress(handler), [handler]));
