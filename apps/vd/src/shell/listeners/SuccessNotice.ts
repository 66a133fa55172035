import { useGlobalAlertTessel } from '@vd/shell/hooks/overlays';
import { useStore } from '@vd/shell/hooks/useStore';
import { useSuccessAlertInterval } from '@vd/shell/hooks/useSuccessAlertInterval';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Says that a listing is live, whichever screen has published it. */
export const SuccessNotice = observer(() => {
  const { showNotificationAlert } = useStore().appState;
  const { formatMessage } = useLocalize();
  const { show } = useGlobalAlertTessel();
  useSuccessAlertInterval();

  useEffect(() => {
    if (!showNotificationAlert) return;
    show({
      color: 'green',
      heading: formatMessage({ id: 'listings.published' }),
      offsetBottomNav: true,
    });
  }, [showNotificationAlert, formatMessage, show]);

  return null;
});
