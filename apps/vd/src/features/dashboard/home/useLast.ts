import { useState } from 'react';

/** The last value that there was, while a new one is on its way or could not be fetched. */
export function useLast<Value extends object | string | number>(value: Value | undefined) {
  const [last, keep] = useState(value);
  if (value !== undefined && value !== last) keep(value);
  return value ?? last;
}
