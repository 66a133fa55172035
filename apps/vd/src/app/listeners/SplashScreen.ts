import { splash } from '@platform/splash';
import { useEffect } from 'react';

/** Takes the phone's start screen away once the app stands beneath it. */
export function SplashScreen() {
  useEffect(() => splash.hide(), []);
  return null;
}
