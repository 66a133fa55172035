import type { Result } from '@core/result';
import { type Atom, atom } from 'jotai';

/** What a check of several fields says of one of them: only findings of its own kind. */
export const findingOf = (
  checkAtom: Atom<Result | undefined>,
  ...kinds: (new () => Error)[]
): Atom<Result | undefined> =>
  atom((get) => {
    const result = get(checkAtom);
    const isOwn =
      result?.status === 'failure' && kinds.some((kind) => result.exception instanceof kind);
    return isOwn ? result : undefined;
  });
