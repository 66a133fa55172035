import { useState } from 'react';

type DraftValue = string | number | null | undefined;

/**
 * What an input shows. The draft answers later than the agent types: the text counts until the
 * agent has left the field and the draft holds something new.
 */
export function useTypedText(value: DraftValue, setValue: (text: string) => void) {
  const [typed, setTyped] = useState<string>();
  const [valueWhenLeft, setValueWhenLeft] = useState<[DraftValue]>();
  if (valueWhenLeft && valueWhenLeft[0] !== value) {
    setTyped(undefined);
    setValueWhenLeft(undefined);
  }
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
