import { useEffect, useState } from 'react';

type DraftValue = string | number | null | undefined;

/** By then the draft holds what was typed last. */
const settlingTime = 1000;

/**
 * What an input shows. The draft answers later than the agent types: the text counts until the
 * agent has left the field and the draft holds something new. Where the draft has kept less than
 * was typed, as the 10 of "10.5", nothing new comes: a moment later the field shows what it holds.
 */
export function useTypedText(value: DraftValue, setValue: (text: string) => void) {
  const [typed, setTyped] = useState<string>();
  const [valueWhenLeft, setValueWhenLeft] = useState<[DraftValue]>();
  if (valueWhenLeft && valueWhenLeft[0] !== value) {
    setTyped(undefined);
    setValueWhenLeft(undefined);
  }
  useEffect(() => {
    if (!valueWhenLeft) return;
    const timer = setTimeout(() => setTyped(undefined), settlingTime);
    return () => clearTimeout(timer);
  }, [valueWhenLeft]);

  return {
    value: typed ?? value?.toString() ?? '',
    onChangeText: (text: string) => {
      setTyped(text);
      setValueWhenLeft(undefined);
      setValue(text);
    },
    onBlur: () => setValueWhenLeft([value]),
  };
}
