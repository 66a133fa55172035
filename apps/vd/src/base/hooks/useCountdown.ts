import { useEffect, useState } from 'react';

/** Counts whole seconds down to 0, and begins anew at every `restart`. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);
  const [now, setNow] = useState(Date.now);
  const left = Math.max(0, Math.ceil((end - now) / 1000));

  useEffect(() => {
    if (now >= end) return;
    const restOfSecond = (end - now) % 1000 || 1000;
    const timer = setTimeout(() => setNow(Date.now()), restOfSecond);
    return () => clearTimeout(timer);
  }, [now, end]);

  const restart = () => {
    setNow(Date.now());
    setEnd(Date.now() + seconds * 1000);
  };
  return { left, restart };
}
