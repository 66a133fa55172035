import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';

/**
 * The token that a page is opened with. With a new one a page begins anew, and loses what the agent has
 * typed: so only one that was refused takes it over. The caller observes the store.
 */
export function usePageToken({ isSent = true } = {}) {
  const { accessToken } = useStore().auth.data ?? {};
  const [token, setToken] = useState(accessToken);
  const [isRefused, setRefused] = useState(false);
  if (isRefused && isSent && token !== accessToken) {
    setRefused(false);
    setToken(accessToken);
  }
  return { token, isRefused, setRefused };
}
