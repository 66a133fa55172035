import { useEffect, useRef } from 'react';

/** The value of the render before. */
export function usePrevious<Value>(value: Value, initial?: Value) {
  const previous = useRef(initial);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
