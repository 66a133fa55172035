import type { Result } from '@core/result';
import { type Atom, useAtomValue } from 'jotai';

/** What a check has found wrong with a field; nothing while all is well. */
export function useFailure(checkAtom: Atom<Result | undefined>) {
  const check = useAtomValue(checkAtom);
  if (check?.status !== 'failure') return undefined;
  return check.exception instanceof Error ? check.exception : new Error();
}
