/*
 * Ties the routes of the profile and the notification settings to their screens and brings their
 * texts. The dynamic imports load a screen's module only when its loader runs.
 */
import type { Feature } from '@orl/base/navigation/Feature';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { openedAnew } from '@orl/base/navigation/visits';
import { profileTexts } from './texts';

export const profile: Feature = {
  texts: profileTexts,
  pages: {
    [RouteNames.ProfileRouteName]: openedAnew(async () => (await import('./Profile')).Profile),
    [RouteNames.NotificationsSettingsRouteName]: openedAnew(
      async () => (await import('./Notification')).Notification,
    ),
  },
};
