import { createDebounce } from '@vd/base/utilities/createDebounce';
import { useEffect, useRef } from 'react';
import { useValue } from './useValue';

/** Calls the latest callback after a pause, unless the component is gone by then. */
export function useDebounced<Value>(callback: (value: Value) => void, pause: number) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  const debounced = useValue(createDebounce((value: Value) => latest.current(value), pause));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
