import { type DebugApiEnvironment, DebugApiEnvironmentRecord } from '@core/env';
import { ApolloInitiator } from '@orl/app/launch/ApolloInitiator';
import { CustomVersionChecker } from '@orl/app/launch/CustomVersionChecker';
import { storedSettings } from '@orl/base/dev/storedSettings';
import {
  DeveloperContext,
  type DeveloperSettings,
  defaultSettings,
  Endpoint,
  type LogLevel,
  useDev,
} from '@orl/base/dev/useDev';
import type { FetchPolicy } from '@orl/base/FetchPolicy';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { AppContext, useAppContext } from '@orl/domain/app-context/AppContext';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { signOut } from '@orl/domain/session/signOut';
import { Button } from '@orl/kit/Button';
import { RadioBox } from '@orl/kit/RadioBox';
import { SingleCheckBox } from '@orl/kit/SingleCheckBox';
import { Text } from '@orl/kit/Text';
import { deviceStorage } from '@platform/storage';
import { clearCookies } from '@platform/web-view/clearCookies';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomFetchLogger } from './CustomFetchLogger';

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
    backgroundColor: Tones.ink,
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

const endpoints = [Endpoint.prod, Endpoint.stg, Endpoint.dev];
const logLevels: LogLevel[] = ['NONE', 'ERROR', 'VERBOSE'];
const fetchPolicies: [FetchPolicy, string][] = [
  ['no-cache', 'No Cache (Default)'],
  ['standby', 'Standby'],
  ['cache-only', 'Cache Only'],
  ['cache-first', 'Cache First'],
  ['network-only', 'Network Only'],
];

/** The app then begins like a new one, also with the environment that its drawer names. */
async function flushStorage() {
  await deviceStorage.clear();
  DebugApiEnvironmentRecord.set('Staging');
}

const actions = [
  { title: 'Clear cookie', run: clearCookies, done: 'Cookie cleared' },
  { title: 'Clear token', run: AuthenticationHandler.clearToken, done: 'JWT Token cleared' },
  { title: 'Flush storage', run: flushStorage, done: 'AsyncStorage flushed.' },
];

/** All that a developer can change while the app runs. */
function DevOptions({ onClose }: { onClose: () => void }) {
  const { change, ...settings } = useDev();
  const { top, bottom } = useSafeAreaInsets();
  const [toast, setToast] = useState('');

  const heading = (text: string) => (
    <Text style={devOptionsStyles.heading}>{text.toUpperCase()}</Text>
  );
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: top, paddingBottom: bottom }}>
      <Button iconStart="close" onPress={onClose} style={devOptionsStyles.close} />
      {heading('Endpoint')}
      {endpoints.map((endpoint) => (
        <RadioBox
          key={endpoint}
          title={endpoint}
          checked={settings.endpoint === endpoint}
          onChangeValue={() => change({ endpoint })}
        />
      ))}
      <Text style={devOptionsStyles.caption}>Another endpoint logs you out.</Text>
      {heading('Fetch policy')}
      {fetchPolicies.map(([fetchPolicy, title]) => (
        <RadioBox
          key={fetchPolicy}
          title={title}
          checked={settings.fetchPolicy === fetchPolicy}
          onChangeValue={() => change({ fetchPolicy })}
        />
      ))}
      {heading('Network log')}
      <SingleCheckBox
        title="Log calls to the console"
        checked={settings.fetchLoggerEnabled}
        onChangeValue={() => change({ fetchLoggerEnabled: !settings.fetchLoggerEnabled })}
      />
      {logLevels.map((logLevel) => (
        <RadioBox
          key={logLevel}
          title={logLevel}
          checked={settings.logLevel === logLevel}
          onChangeValue={() => change({ logLevel })}
        />
      ))}
      {heading('Update')}
      <SingleCheckBox
        title="Skip the check of the version"
        checked={settings.bypassedUpdate}
        onChangeValue={() => change({ bypassedUpdate: !settings.bypassedUpdate })}
      />
      {heading('Storage')}
      {actions.map(({ title, run, done }) => (
        <Button
          key={title}
          title={title}
          onPress={() =>
            run().then(
              () => setToast(done),
              () => setToast(''),
            )
          }
          style={devOptionsStyles.action}
        />
      ))}
      <Text role="status" style={devOptionsStyles.caption}>
        {toast}
      </Text>
    </ScrollView>
  );
}

const devOptionsStyles = StyleSheet.create({
  close: { alignSelf: 'flex-end', width: 40 },
  heading: { ...Fonts.weight700_14, color: Tones.ink, marginTop: 24, marginBottom: 8 },
  caption: { ...Fonts.weight300_12, color: Tones.ink2, marginTop: 8 },
  action: { alignSelf: 'flex-start' },
});
