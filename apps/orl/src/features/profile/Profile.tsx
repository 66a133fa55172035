import { WebPageScreen } from '@orl/features/web-pages/WebPageScreen';
import { Button } from '@orl/kit';
import { Analytics } from '@orl/shell/analytics/Analytics';
import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { logOut } from './logOut';

interface Props {
  navigation: { goBack: () => void };
}

/** The agent's own data, and the way out of the account. */
export function Profile({ navigation }: Props) {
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
