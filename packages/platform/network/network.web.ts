import type { NetworkState } from './network';

const current = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

export const network: typeof import('./network').network = {
  state: async () => current(),

  subscribe(listener) {
    const changes = new AbortController();
    const report = () => {
      if (!changes.signal.aborted) listener(current());
    };
    queueMicrotask(report);
    for (const change of ['online', 'offline']) {
      globalThis.addEventListener(change, report, { signal: changes.signal });
    }
    return () => changes.abort();
  },
};
