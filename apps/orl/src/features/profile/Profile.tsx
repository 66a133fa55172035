/*
 * Shows the agent's profile as a web page with a button in the header for logging out. The button
 * logs the event and asks; only a yes runs `leave`, which forgets the agent, removes some stored
 * marks and restarts the app. The component holds no state, so the steps for leaving stand outside
 * it.
 */
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { forgetAgent } from '@orl/domain/session/signOut';
import { WebPageScreen } from '@orl/domain/web-page/WebPageScreen';
import { Button } from '@orl/kit/Button';
import { showDialog } from '@platform/dialogs';
import { isUploading } from '@platform/uploads/whileMoving';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  navigation: { goBack: () => void };
}

/** The agent's own data, and the way out of the account. */
export function Profile({ navigation }: Props) {
  // The language code is appended to this address as it is, so the address must end where the code
  // belongs.
  const { profile } = useAppContext().urls;
  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.overview);
  }, []);
  return (
    <WebPageScreen
      navigation={navigation}
      title={t('profile')}
      headerRight={<Button title={t('logout')} textStyle={styles.logOut} onPress={logOut} />}
      urlString={`${profile}${t('language_code')}`}
    />
  );
}

const styles = StyleSheet.create({
  logOut: { ...Fonts.weight500_16, color: Colors.tintColor },
});

const { hideSubWarning, listingsV3OnboardingTooltip, listingsV3RedDot } = StringifyAsyncStorage.KEY;

async function leave() {
  try {
    // The marks are removed only after the agent is forgotten. If that fails, they stay.
    await forgetAgent();
    // Without its stored false, the tip at the listings is due again after the next login.
    await StringifyAsyncStorage.multiRemove([
      hideSubWarning,
      listingsV3OnboardingTooltip,
      listingsV3RedDot,
    ]);
  } catch {
    // Returns before the restart, so the agent stays in the app and reads the error.
    return showDialog({ title: t('error_reason_general') });
  }
  Application.restart();
}

/** Asks first. */
function logOut() {
  const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString;
  // Logged before the question, so it also counts those who then answer no.
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.settings,
    eventLabel: eventLabel.logout,
    eventSource: eventSource.settings,
  });
  // Uploads are checked at the moment of the press; the text does not change while the dialog is
  // open.
  showDialog({
    title: t('confirmation'),
    message: t(isUploading() ? 'logout_uploading' : 'logout_confirmation'),
    buttons: [
      { text: t('yes').toUpperCase(), onPress: leave },
      { text: t('no').toUpperCase(), style: 'cancel' },
    ],
  });
}
