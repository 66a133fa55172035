import { onBackPress } from '@platform/back-button';
import { useEffect } from 'react';

/** Handles the phone's back button while the component is there. True means handled. */
export const useBackHandler = (handler: () => boolean) =>
  useEffect(() => onBackPress(handler), [handler]);
