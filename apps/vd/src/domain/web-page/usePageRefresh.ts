import { network } from '@platform/network';
import { type RefObject, useCallback, useState } from 'react';
import { Platform } from 'react-native';
import type { PullToRefreshHandle } from './PullToRefreshWebView';

/** The dashboards of an agent begin anew on Android, wherever their links have led. */
const usualWay = () => (Platform.OS === 'android' ? 'forceRefresh' : 'reload');

/** Loads a page again, unless the phone is offline: then it stays as it is. */
export function usePageRefresh(
  view: RefObject<PullToRefreshHandle | null>,
  way: 'reload' | 'forceRefresh' = usualWay(),
) {
  const [isRefreshing, setRefreshing] = useState(false);
  const endRefresh = useCallback(() => setRefreshing(false), []);

  const refresh = useCallback(async () => {
    setRefreshing(true);
    const { isConnected } = await network.state();
    if (isConnected === false) setTimeout(endRefresh, 100);
    else view.current?.[way]();
  }, [view, way, endRefresh]);

  return { isRefreshing, refresh, endRefresh };
}
