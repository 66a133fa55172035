import { useState } from 'react';

/**
 * What an input shows. The draft answers later than the agent types: until the agent leaves the
 * field, the text counts.
 */
export function useTypedText(
  value: string | number | null | undefined,
  setValue: (text: string) => void,
) {
  const [typed, setTyped] = useState<string>();
  return {
    value: typed ?? value?.toString() ?? '',
    onChangeText: (text: string) => {
      setTyped(text);
      setValue(text);
    },
    onBlur: () => setTyped(undefined),
  };
}
