import { useEffect, useState } from 'react';

/** Follows a value once it has stayed the same for a while. */
export function useDebouncedFlag(value: boolean, delay = 2000) {
  const [flag, setFlag] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFlag(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return flag;
}
