import { keepNoticesAbove } from '@core/notices/useNoticesAbove';
import { network } from '@platform/network';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { fetchHome } from '@vd/features/dashboard/home/fetchHome';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import { Snackbar } from '@vd/kit/Snackbar';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** It stays until the agent acts, who may want another tab before. */
const clearOfTabBar = { marginBottom: BOTTOM_TAB_HEIGHT };

/** How high the message is: what else there is to tell stands above it. */
const twoLines = 80;

interface Props {
  /** In milliseconds. Without it the agent puts the message away. */
  timeout?: number | null;
}

/** Says that the phone is offline or was, and offers to ask again for what has failed or grown old. */
export const NetinfoSnackbar = observer(({ timeout }: Props) => {
  const store = useStore();
  const { auth, netinfo } = store;
  const { formatMessage } = useLocalize();
  const [isOnline, setOnline] = useState(false);

  useEffect(() => {
    let hiding: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = network.subscribe(({ isConnected }) => {
      clearTimeout(hiding);
      setOnline(!!isConnected);
      if (isConnected) {
        // Before the login there is nothing to refresh.
        if (!auth.isLoggedIn && netinfo.pendingRetries.size === 0) netinfo.clear();
        return;
      }
      netinfo.showSnackbar();
      if (!timeout) return;
      hiding = setTimeout(() => {
        netinfo.isSnackbarVisible = false;
      }, timeout);
    });
    return () => {
      unsubscribe();
      clearTimeout(hiding);
    };
  }, [auth, netinfo, timeout]);

  const refresh = () => {
    netinfo.retry();
    if (!isOnline || !auth.isLoggedIn) return;
    fetchHome(store, true);
    store.listings.fetchListing({ isUpdate: true });
  };

  const { bottom } = useSafeAreaInsets();
  const { isSnackbarVisible } = netinfo;
  useEffect(
    () =>
      isSnackbarVisible
        ? keepNoticesAbove((bottom || 8) + BOTTOM_TAB_HEIGHT + twoLines)
        : undefined,
    [isSnackbarVisible, bottom],
  );

  return (
    <Snackbar
      id="netinfo-snackbar"
      visible={isSnackbarVisible}
      message={formatMessage({
        id: isOnline ? 'netinfo.online_again' : 'login.network_unavailable',
      })}
      actionText={netinfo.isRefreshCTAVisible ? formatMessage({ id: 'common.refresh' }) : ''}
      onActionPress={refresh}
      style={clearOfTabBar}
    />
  );
});
