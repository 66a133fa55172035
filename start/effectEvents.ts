import React, { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * An effect event sees the newest values. In React 19.2.3 it keeps those of the first rendering where
 * a component is wrapped in memo(), and so in every observer(). To be dropped with React 19.3.
 */
function useEffectEvent<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}

Object.assign(React, { useEffectEvent });
