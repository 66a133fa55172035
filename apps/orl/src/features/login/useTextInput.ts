import { useState } from 'react';

/** The text of a field, and what to do when the agent writes in it: a shown error goes at once. */
export function useTextInput(setError: (error?: undefined) => void, isTrimmed = false) {
  const [text, setText] = useState<string>();
  const change = (next: string) => {
    setText(isTrimmed ? next.trim() : next);
    setError();
  };
  return [text, change] as const;
}
