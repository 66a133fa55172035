/*
 * Asks whether to log out and, after a yes, forgets the agent, clears some stored marks and
 * restarts the app. A failure on the way shows a general error instead of the restart.
 */
import { Analytics } from '@orl/shell/analytics/Analytics';
import { Application, StringifyAsyncStorage } from '@orl/shell/application';
import { AnalyticsString } from '@orl/shell/constants';
import { t } from '@orl/shell/texts';
import { forgetAgent } from '@orl/state/session';
import { showDialog } from '@platform/dialogs';

const { hideSubWarning, listingsV3OnboardingTooltip, listingsV3RedDot } = StringifyAsyncStorage.KEY;

async function leave() {
  try {
    // Comes first, so the marks below survive if forgetting the agent fails.
    await forgetAgent();
    await StringifyAsyncStorage.multiRemove([
      hideSubWarning,
      listingsV3OnboardingTooltip,
      listingsV3RedDot,
    ]);
  } catch {
    return showDialog({ title: t('error_reason_general') });
  }
  Application.restart();
}

/** Asks first. */
export function logOut() {
  const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString;
  // Counts the press, whatever the answer will be.
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.settings,
    eventLabel: eventLabel.logout,
    eventSource: eventSource.settings,
  });
  // Only yes has a handler; no leaves everything as it was.
  showDialog({
    title: t('confirmation'),
    message: t('logout_confirmation'),
    buttons: [
      { text: t('yes').toUpperCase(), onPress: leave },
      { text: t('no').toUpperCase(), style: 'cancel' },
    ],
  });
}
