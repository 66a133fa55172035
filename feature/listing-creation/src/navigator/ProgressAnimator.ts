import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { currentScreenAtom } from '../steps/frame/flowAtoms';
import { headerUIAtom } from '../steps/frame/headerUIAtom';
import { animateProgressBar, resetProgressBar } from '../steps/frame/ProgressBar';

/** Keeps the progress bar at the current step. */
export function ProgressAnimator() {
  const currentScreen = useAtomValue(currentScreenAtom);
  const { screens } = useAtomValue(headerUIAtom);
  useEffect(resetProgressBar, []);
  useEffect(() => animateProgressBar(screens, currentScreen), [screens, currentScreen]);
  return null;
}
