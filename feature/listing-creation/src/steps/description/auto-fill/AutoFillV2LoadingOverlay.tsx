/*
 * Covers the step with a loader while texts are being generated, and changes its message at a
 * fixed interval. The messages are mounted only while the result is loading, so each run starts
 * with the first one.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import {
  AUTO_FILL_V2_LOADING_MESSAGE_KEYS,
  AUTO_FILL_V2_LOADING_MESSAGE_ROTATION_MS,
} from '../../../fields/description/autoFill';
import { useStepTexts } from '../../fields/useStepTexts';
import { LoaderOverlay } from '../../frame/LoaderOverlay';
import { generateAutoFillV2ResultAtom } from './autoFillAtoms';

/** Tells what AI is about while it writes. */
export const AutoFillV2LoadingOverlay = () =>
  useAtomValue(generateAutoFillV2ResultAtom)?.status === 'loading' ? <Messages /> : null;

/** One after the other; the last one stays. */
function Messages() {
  const t = useStepTexts();
  const [place, setPlace] = useState(0);
  const last = AUTO_FILL_V2_LOADING_MESSAGE_KEYS.length - 1;
  // Math.min holds the place at the last index: with three messages it goes 0, 1, 2, 2. The timer
  // itself ticks on until the cleanup stops it at unmounting.
  useEffect(() => {
    const timer = setInterval(
      () => setPlace((current) => Math.min(current + 1, last)),
      AUTO_FILL_V2_LOADING_MESSAGE_ROTATION_MS,
    );
    return () => clearInterval(timer);
  }, [last]);
  return <LoaderOverlay text={t(AUTO_FILL_V2_LOADING_MESSAGE_KEYS[place] ?? '')} />;
}
