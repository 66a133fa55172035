import { network } from '@platform/network';
import { type RefObject, useCallback, useState } from 'react';
import { Platform } from 'react-native';
import type { PullToRefreshHandle } from './PullToRefreshWebView';

/** Loads a page again, unless the phone is offline: then it stays as it is. */
export function usePageRefresh(view: RefObject<PullToRefreshHandle | null>) {
  const [isRefreshing, setRefreshing] = useState(false);
  const endRefresh = useCallback(() => setRefreshing(false), []);

  const refresh = useCallback(async () => {
    setRefreshing(true);
    const { isConnected } = await network.state();
    if (isConnected === false) setTimeout(endRefresh, 100);
    else if (Platform.OS === 'android') view.current?.forceRefresh();
    else view.current?.reload();
  }, [view, endRefresh]);

  return { isRefreshing, refresh, endRefresh };
}
