import { Config } from '@core/env';
import { segmentClient } from '@platform/analytics';
import { messaging } from '@platform/messaging';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect, useSyncExternalStore } from 'react';

const { userInfo } = segmentClient;

/** Tells the messaging service who uses the app, and asks once whether it may notify. */
export const Notifications = observer(() => {
  const { appState, auth } = useStore();
  const { data: session } = auth;
  const { anonymousId } = useSyncExternalStore(userInfo.onChange, userInfo.get);
  useEffect(() => {
    if (!appState.hasRequestNotificationPermission) {
      messaging.requestPushPermission();
      appState.hasRequestNotificationPermission = true;
    }
    // Some services write the id as a number, which the library would not bear.
    if (session?.user.umstid) messaging.changeUser(String(session.user.umstid));
    messaging.addAlias(anonymousId, `${Config.COUNTRY}_anonymous_id`);
  }, [appState, session, anonymousId]);
  return null;
});
