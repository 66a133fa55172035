import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { holdText } from '../../draft/state/pauses';

interface Options {
  /** The text of the draft. */
  initialValue?: string | null;
  onUpdate: (text: string) => void;
  debounceMs?: number;
}

/**
 * The text of an input that the draft gets when the agent pauses, goes on or leaves. What comes from
 * the draft meanwhile does not disturb the typing.
 */
export function useDebouncedLocalState({ initialValue, onUpdate, debounceMs = 500 }: Options) {
  const text = initialValue ?? '';
  const [localValue, setLocalValue] = useState(text);
  const pending = useRef<{ handOn: () => void; drop: () => void }>(undefined);

  const clearDebounce = useCallback(() => {
    pending.current?.drop();
    pending.current = undefined;
  }, []);

  function handleChange(typed: string) {
    clearDebounce();
    setLocalValue(typed);
    const handOn = () => {
      clearDebounce();
      onUpdate(typed);
    };
    const timer = setTimeout(handOn, debounceMs);
    const release = holdText(handOn);
    pending.current = {
      handOn,
      drop() {
        clearTimeout(timer);
        release();
      },
    };
  }

  useEffect(() => {
    if (!pending.current) setLocalValue(text);
  }, [text]);

  // Before the input's atoms are left, or nobody would write the text any more.
  useLayoutEffect(() => () => pending.current?.handOn(), []);

  return { localValue, handleChange, setLocalValue, clearDebounce };
}
