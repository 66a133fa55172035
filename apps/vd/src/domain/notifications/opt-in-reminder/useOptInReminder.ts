import { Config } from '@core/env';
import { useAppStateUtils } from '@core/lifecycle';
import { openNotificationSettings } from '@platform/external-apps';
import { permissions } from '@platform/permissions';
import { remoteConfig } from '@platform/remote-config';
import { Countries } from '@vd/base/constants/markets';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import {
  NOTIFICATION_OPT_IN_REMINDER_APP_LAUNCHED,
  NOTIFICATION_OPT_IN_REMINDER_CLOSE,
  NOTIFICATION_OPT_IN_REMINDER_IMPRESSION,
  NOTIFICATION_OPT_IN_REMINDER_OPEN_SETTING,
} from '../events';

/** Whole days since the one on which the agent last closed the reminder have to pass. */
const isDue = (lastClosed: string | null) =>
  !lastClosed ||
  dayjs().diff(dayjs(lastClosed).startOf('day'), 'day') >=
    remoteConfig.number('notification_opt_in_interval');

/** Whether to remind the agent to switch notifications on. Its caller observes the store. */
export function useOptInReminder() {
  const { appState } = useStore();
  const { notificationOptInAnalytics } = useAnalytics();
  /** Not known before the first reading. */
  const [isGranted, setGranted] = useState<boolean>();

  const readPermission = useCallback(async () => {
    const notification_enable = await permissions.areNotificationsGranted();
    setGranted(notification_enable);
    if (appState.trackNotificationOptInOnce) return;
    appState.trackNotificationOptInOnce = true;
    notificationOptInAnalytics.sendAnalytics(NOTIFICATION_OPT_IN_REMINDER_APP_LAUNCHED, {
      eventPayLoad: JSON.stringify({ notification_enable }),
    });
  }, [appState, notificationOptInAnalytics]);

  useEffect(() => void readPermission(), [readPermission]);
  useAppStateUtils(readPermission);

  const isVisible =
    Config.COUNTRY === Countries.Sg &&
    isGranted === false &&
    isDue(appState.lastDisplayNotificationBanner);

  useEffect(() => {
    if (!isVisible) return;
    notificationOptInAnalytics.sendAnalytics(NOTIFICATION_OPT_IN_REMINDER_IMPRESSION);
  }, [isVisible, notificationOptInAnalytics]);

  return {
    isVisible,
    async openSettings() {
      notificationOptInAnalytics.sendAnalytics(NOTIFICATION_OPT_IN_REMINDER_OPEN_SETTING);
      await openNotificationSettings().catch(() => undefined);
      await readPermission();
    },
    close() {
      setGranted(undefined);
      appState.lastDisplayNotificationBanner = dayjs().format();
      notificationOptInAnalytics.sendAnalytics(NOTIFICATION_OPT_IN_REMINDER_CLOSE);
    },
  };
}
