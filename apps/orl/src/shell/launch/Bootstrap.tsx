import { lazyScreen } from '@core/navigation';
import { Progress } from '@orl/kit/progress';
import { AuthenticationHandler } from '@orl/state/session';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeatureToggleContext, type FeatureToggles } from '../providers';
import { CustomVersionChecker } from './CustomVersionChecker';
import { FeatureToggle } from './FeatureToggle';
import { ForceUpdate } from './ForceUpdate';
import { useSignIn } from './useSignIn';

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
