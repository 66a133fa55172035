import { network } from '@platform/network';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { fetchHome } from '@vd/features/dashboard/home/fetchHome';
import { FloatingSnackbar } from '@vd/kit/overlays/FloatingSnackbar';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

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
    store.leads.fetchMissedLeads();
    // A list that nobody has opened yet loads when it is opened. A failure is not to cover a form.
    const { loaded, loading } = store.listings.fetchInfo;
    if (loaded || loading) store.listings.fetchListing({ isUpdate: true, isQuiet: loaded });
  };

  return (
    <FloatingSnackbar
      stays
      id="netinfo-snackbar"
      visible={netinfo.isSnackbarVisible}
      message={formatMessage({
        id: isOnline ? 'netinfo.online_again' : 'login.network_unavailable',
      })}
      actionText={netinfo.isRefreshCTAVisible ? formatMessage({ id: 'common.refresh' }) : ''}
      onActionPress={refresh}
    />
  );
});
