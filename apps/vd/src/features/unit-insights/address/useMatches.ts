import Fuse from 'fuse.js';
import { useMemo } from 'react';

/** The options that resemble a text, the best first; all of them when there is none. */
export function useMatches(options: readonly string[], text: string) {
  const matcher = useMemo(() => new Fuse(options, { threshold: 0.4 }), [options]);
  return useMemo(() => {
    const sought = text.trim();
    return sought ? matcher.search(sought).map(({ item }) => item) : options;
  }, [matcher, options, text]);
}
