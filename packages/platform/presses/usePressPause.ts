import { useLayoutEffect } from 'react';
import { pausePresses } from './pausePresses';

/** Who presses again so soon has not read what the first press brought. Questions come and go in less. */
const PAUSE_MS = 400;

/**
 * No question is answered by the press that opened it, and none that follows the answer hits what lies
 * beneath: nothing can be pressed for a moment when a question comes, gives way to another one, or goes.
 */
export function usePressPause(question: unknown) {
  useLayoutEffect(() => {
    if (!question) return;
    pausePresses(PAUSE_MS);
    return () => void pausePresses(PAUSE_MS);
  }, [question]);
}
