import { useEffect, useRef } from 'react';

/** Calls back with the last value once no further one has come for a while, in milliseconds. */
export function useDebounced<Value>(callback: (value: Value) => void, pause: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return useRef({
    call(value: Value) {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(value), pause);
    },
    cancel: () => clearTimeout(timer.current),
  }).current;
}
