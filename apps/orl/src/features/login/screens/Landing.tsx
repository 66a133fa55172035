import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { IMAGES } from '@orl/base/theme/IMAGES';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Analytics } from '@orl/domain/analytics/Analytics';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { ApolloHelper } from '@orl/domain/graphql/ApolloHelper';
import { USER_QUERY } from '@orl/domain/graphql/documents/USER_QUERY';
import { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { ON_LOGIN_SUCCESS_EVENT } from '@orl/domain/session/loginEvents';
import { takeSignedOut } from '@orl/domain/session/signOut';
import type { Viewer } from '@orl/domain/session/userOf';
import { Button } from '@orl/kit/Button';
import { DeveloperRegister } from '@orl/kit/DeveloperRegister';
import { ExpiredAccount } from '@orl/kit/ExpiredAccount';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { DeviceEventEmitter, Image, StyleSheet, View } from 'react-native';
import { onFetchUserError, onFetchUserSuccess } from '../viewerCheck';

const markForAutomation = () =>
  StringifyAsyncStorage.setItem(StringifyAsyncStorage.KEY.isAutomationTest, true);

/** The first screen for who is not signed in. It also checks whether a new login may go on. */
export function Landing({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const client = useGraphqlClient();
  const { profile } = useAppContext().urls;
  const [isChecking, setChecking] = useState(false);
  const [isExpired, setExpired] = useState(false);
  const [wasSignedOut, setSignedOut] = useState(false);
  /** There is a new login, and nobody has said yet whose it is. */
  const [isUnanswered, setUnanswered] = useState(false);

  async function checkViewer() {
    setChecking(true);
    setUnanswered(false);
    try {
      const { viewer } = await client.query<{ viewer: Viewer | null }>({
        query: USER_QUERY,
        fetchPolicy: 'no-cache',
      });
      if (!viewer) throw new GraphqlFailure([{ message: t('error_reason_general') }]);
      // The signed-in app takes the place of this screen.
      if (await onFetchUserSuccess({ viewer }, profile + t('language_code'))) return;
    } catch (error) {
      const failure = error instanceof GraphqlFailure ? error : new GraphqlFailure([]);
      if (!onFetchUserError(failure, setExpired)) ApolloHelper.handleError(failure);
      setUnanswered(!!failure.networkError);
    }
    setChecking(false);
  }
  const begin = useEffectEvent(checkViewer);

  useEffect(() => {
    takeSignedOut().then(setSignedOut, () => {});
  }, []);

  useEffect(() => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, 'landing');
    const subscription = DeviceEventEmitter.addListener(ON_LOGIN_SUCCESS_EVENT, () => begin());
    return () => subscription.remove();
  }, []);

  if (isExpired) return <ExpiredAccount />;
  return (
    <View style={Pieces.whiteScreen}>
      <Image source={IMAGES.landing} style={styles.picture} />
      <View style={styles.column}>
        <Image source={IMAGES.brandingLogo} resizeMode="contain" style={styles.logo} />
        <Text role={wasSignedOut ? 'alert' : undefined} style={styles.subtitle}>
          {t(wasSignedOut ? 'error_logged_out' : 'landing_subtitle')}
        </Text>
        {isChecking ? (
          <Progress style={styles.busy} />
        ) : (
          <Button.Contained
            title={t(isUnanswered ? 'try_again' : 'login_text')}
            onPress={isUnanswered ? checkViewer : () => navigation.navigate('Auth')}
            style={styles.button}
          />
        )}
        <DeveloperRegister>
          <Text style={styles.version}>
            {t('version_template', { version: Application.version }) + Application.versionSuffix}
          </Text>
        </DeveloperRegister>
      </View>
      {Application.isInternal && (
        <Touchable aria-label="automation" onPress={markForAutomation} style={styles.hidden} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 4 / 3 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  logo: { width: 200, height: 50 },
  subtitle: { ...Fonts.weight300_18, color: Tones.ink, textAlign: 'center', maxWidth: 280 },
  busy: { height: 48 },
  button: { width: '90%' },
  version: { ...Fonts.weight300_12, color: Tones.ink2 },
  hidden: { position: 'absolute', right: 0, bottom: 0, width: 48, height: 48 },
});
