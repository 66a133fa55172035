import { lazyScreen } from '@core/navigation';
import { Application } from '@orl/base/application/Application';
import type { FeatureToggles } from '@orl/base/FeatureToggleContext';
import { FeatureToggleContext } from '@orl/base/FeatureToggleContext';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { IMAGES } from '@orl/base/theme/IMAGES';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { useSignIn } from '@orl/domain/session/useSignIn';
import { Button } from '@orl/kit/Button';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { links, storePage } from '@platform/links';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CustomVersionChecker } from './CustomVersionChecker';
import { fetchConfiguration } from './remoteConfiguration';

const AuthNavigator = lazyScreen(
  async () => (await import('@orl/features/login/AuthNavigator')).AuthNavigator,
);
const SignedIn = lazyScreen(async () => (await import('./SignedIn')).SignedIn);

/** The code of the first screens comes while the services are asked. */
async function loadFirstScreens() {
  const login = await AuthenticationHandler.getAuthCookie();
  await (login ? SignedIn : AuthNavigator).load();
}

interface Gates {
  isOutdated: boolean;
  /** None when they could not be read. */
  toggles?: FeatureToggles;
}

const noToggles: FeatureToggles = { featureFlag: {} };

async function passGates(): Promise<Gates> {
  const [isOutdated, toggles] = await Promise.all([
    CustomVersionChecker.unsupported(),
    FeatureToggle().catch(() => undefined),
  ]);
  return { isOutdated, toggles };
}

/** Decides what the agent sees first. */
export function Bootstrap() {
  const [gates, setGates] = useState<Gates>();
  const { user, setUser } = useSignIn();

  useEffect(() => {
    passGates().then(setGates);
    loadFirstScreens().catch(() => {}); // whoever draws them asks again
  }, []);

  // Who has started without a network is let in once it is back, and then gets all that is switched on.
  const isSignedIn = !!user;
  const isUnread = !!gates && !gates.toggles;
  useEffect(() => {
    if (isSignedIn && isUnread) passGates().then(setGates);
  }, [isSignedIn, isUnread]);

  if (gates?.isOutdated) return <ForceUpdate />;
  if (!gates || user === undefined) return <Progress style={styles.screen} />;
  return (
    <FeatureToggleContext value={gates.toggles ?? noToggles}>
      {user ? <SignedIn user={user} setUser={setUser} /> : <AuthNavigator />}
    </FeatureToggleContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** What the operator has switched on. */
export async function FeatureToggle(): Promise<FeatureToggles> {
  const { featureFlag, ...others } = await (await fetchConfiguration()).json();
  const { 'lcv2-project-photos-app-orl': lcv2ProjectPhotosAppOrl, ...flags } = featureFlag ?? {};
  return { ...others, featureFlag: { ...flags, lcv2ProjectPhotosAppOrl } };
}

/** All that an agent can do with an app that is too old. */
function ForceUpdate() {
  useEffect(() => Application.onJSBootstrapped(), []);
  return (
    <View style={forceUpdateStyles.screen}>
      <View style={forceUpdateStyles.column}>
        <Image source={IMAGES.brandingLogo} resizeMode="contain" style={forceUpdateStyles.logo} />
        <Text role="heading" style={forceUpdateStyles.title}>
          {t('force_update_title')}
        </Text>
        <Button.Contained title={t('update')} onPress={() => links.open(storePage())} />
      </View>
      <Image source={IMAGES.forceUpdateBackground} style={forceUpdateStyles.picture} />
    </View>
  );
}

const forceUpdateStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  logo: { width: 200, height: 50 },
  title: { ...Fonts.weight500_20, color: Colors.text, textAlign: 'center' },
  picture: { width: '100%', height: 'auto', aspectRatio: 4 / 3 },
});
