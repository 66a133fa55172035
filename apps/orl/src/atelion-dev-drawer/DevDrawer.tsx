import { type DebugApiEnvironment, DebugApiEnvironmentRecord } from '@core/env';
import { Button } from '@orl/kit/button';
import { AppContext, useAppContext } from '@orl/shell/app-context';
import { ApolloInitiator } from '@orl/shell/graphql/ApolloInitiator';
import { CustomVersionChecker } from '@orl/shell/launch/CustomVersionChecker';
import { Colors, Fonts } from '@orl/shell/theme';
import { signOut } from '@orl/state/session';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomFetchLogger } from './CustomFetchLogger';
import { DevOptions } from './DevOptions';
import { storedSettings } from './storedSettings';
import { DeveloperContext, type DeveloperSettings, defaultSettings, type Endpoint } from './useDev';

const environments: Record<Endpoint, DebugApiEnvironment> = {
  PRODUCTION: 'Production',
  STAGING: 'Staging',
  DEVELOPMENT: 'Integration',
};

function apply({ bypassedUpdate, fetchLoggerEnabled, logLevel }: DeveloperSettings) {
  CustomVersionChecker.skipped = bypassedUpdate;
  CustomFetchLogger.enabled = fetchLoggerEnabled;
  CustomFetchLogger.level = logLevel;
}

/** The app as the team has it, with what developers choose in a drawer above it. */
export function DevDrawer() {
  /** The app begins once they are known. */
  const [settings, setSettings] = useState<DeveloperSettings>();
  const [isOpen, setOpen] = useState(false);
  const context = useAppContext();
  const fetchPolicy = settings?.fetchPolicy;

  useEffect(() => {
    const begin = (stored: DeveloperSettings) => {
      apply(stored);
      setSettings(stored);
    };
    storedSettings.read().then(begin, () => begin(defaultSettings));
  }, []);

  const appContext = useMemo(() => {
    const { apolloClientConfig } = context;
    return {
      ...context,
      apolloClientConfig: {
        ...apolloClientConfig,
        fetchPolicy: fetchPolicy ?? apolloClientConfig.fetchPolicy,
      },
    };
  }, [context, fetchPolicy]);

  const developer = useMemo(() => {
    if (!settings) return undefined;
    async function change(changed: Partial<DeveloperSettings>) {
      const next = { ...defaultSettings, ...settings, ...changed };
      apply(next);
      setSettings(next);
      await storedSettings.write(changed);
      if (!changed.endpoint) return;
      DebugApiEnvironmentRecord.set(environments[changed.endpoint]);
      await signOut(); // the new start asks the other environment
    }
    return {
      ...settings,
      change: (changed: Partial<DeveloperSettings>) => void change(changed).catch(() => {}),
      register: () => void change({ registered: true }).catch(() => {}),
    };
  }, [settings]);

  if (!developer) return null;
  return (
    <DeveloperContext value={developer}>
      <AppContext value={appContext}>
        <ApolloInitiator />
      </AppContext>
      {developer.registered && (
        <Button
          title="DEV"
          onPress={() => setOpen(true)}
          style={styles.handle}
          textStyle={styles.handleText}
        />
      )}
      <OverlayModal
        visible={isOpen}
        onRequestClose={() => setOpen(false)}
        onDismissable={() => setOpen(false)}
        backdropStyle={styles.backdrop}
      >
        <View style={styles.drawer}>
          <DevOptions onClose={() => setOpen(false)} />
        </View>
      </OverlayModal>
    </DeveloperContext>
  );
}

const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    right: 0,
    top: '50%',
    paddingHorizontal: 8,
    backgroundColor: Colors.visibility2nd,
  },
  handleText: { ...Fonts.weight700_14, color: Colors.white },
  backdrop: { backgroundColor: Colors.statusBarOverlay },
  drawer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 300,
    backgroundColor: Colors.white,
  },
});
