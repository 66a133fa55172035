import { lazyScreen } from '@core/navigation';
import { Application } from '@orl/base/application/Application';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import type { FeatureToggles } from '@orl/base/FeatureToggleContext';
import { FeatureToggleContext } from '@orl/base/FeatureToggleContext';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { IMAGES } from '@orl/base/theme/IMAGES';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { inTime } from '@orl/domain/session/inTime';
import { useSignIn } from '@orl/domain/session/useSignIn';
import { Button } from '@orl/kit/Button';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { links, storePage } from '@platform/links';
import { useContext, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CustomVersionChecker } from './CustomVersionChecker';
import { fetchConfiguration } from './remoteConfiguration';
import { UpToDateContext } from './UpToDateContext';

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
  toggles: FeatureToggles;
  /** As the service has them now. */
  isFresh: boolean;
}

async function passGates(): Promise<Gates> {
  const [isOutdated, toggles] = await Promise.all([
    CustomVersionChecker.unsupported(),
    FeatureToggle().catch(() => undefined),
  ]);
  if (!toggles) return remember();
  StringifyAsyncStorage.setItem(knownToggles, toggles).catch(() => {});
  return { isOutdated, toggles, isFresh: true };
}

const knownToggles = 'FeatureToggles';

/** What was switched on at the last launch. */
async function remember(): Promise<Gates> {
  const toggles = await StringifyAsyncStorage.getItem<FeatureToggles>(knownToggles).catch(
    () => null,
  );
  return { isOutdated: false, toggles: toggles ?? { featureFlag: {} }, isFresh: false };
}

/** Decides what the agent sees first. All services are asked side by side; late answers correct it. */
export function Bootstrap() {
  const isUpToDate = useContext(UpToDateContext);
  const [gates, setGates] = useState<Gates>();
  const { user, setUser, isConfirmed } = useSignIn();

  useEffect(() => {
    loadFirstScreens().catch(() => {}); // whoever draws them asks again
  }, []);

  // Again for who has started without a network, once it is back.
  const isFresh = !!gates?.isFresh;
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer to the one may bring the other
  useEffect(() => {
    if (isFresh) return;
    const answer = passGates();
    inTime(answer, remember).then(setGates);
    answer.then(setGates);
  }, [isFresh, isConfirmed]);

  if (gates?.isOutdated) return <ForceUpdate />;
  if (!isUpToDate || !gates || user === undefined) return <Progress style={styles.screen} />;
  return (
    <FeatureToggleContext value={gates.toggles}>
      {user ? <SignedIn user={user} setUser={setUser} /> : <AuthNavigator />}
    </FeatureToggleContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** What the operator has switched on. */
export async function FeatureToggle(): Promise<FeatureToggles> {
  const { featureFlag, ...others } = (await fetchConfiguration()).document;
  const { 'lcv2-project-photos-app-orl': lcv2ProjectPhotosAppOrl, ...flags } = featureFlag ?? {};
  return { ...others, featureFlag: { ...flags, lcv2ProjectPhotosAppOrl } };
}

/** All that an agent can do with an app that is too old. */
function ForceUpdate() {
  useEffect(() => Application.onJSBootstrapped(), []);
  return (
    <View style={Pieces.whiteScreen}>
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
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  logo: { width: 200, height: 50 },
  title: { ...Fonts.weight500_20, color: Tones.ink, textAlign: 'center' },
  picture: { width: '100%', height: 'auto', aspectRatio: 4 / 3 },
});
