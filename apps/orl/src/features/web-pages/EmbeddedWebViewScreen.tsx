import { ErrorView, Header, Progress } from '@orl/kit';
import { useAppContext } from '@orl/shell/app-context';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { AuthenticationHandler } from '@orl/state/session';
import { WebView } from '@platform/web-view';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  navigation: { goBack: () => void };
  route: { params?: { uri?: string } };
}

/** A page of the agents' web site, such as the one where credits are exchanged. */
export function EmbeddedWebViewScreen({ navigation, route }: Props) {
  const { uri = '' } = route.params ?? {};
  const { deskoraUrl } = useAppContext().urls;
  const { bottom } = useSafeAreaInsets();
  const [headers, setHeaders] = useState<Record<string, string>>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  // The login is for the operator's own pages.
  const isOwn = new URL(uri, deskoraUrl).origin === new URL(deskoraUrl).origin;
  useEffect(() => {
    const login = isOwn ? AuthenticationHandler.getAuthCookie() : Promise.resolve(null);
    login.then((cookie) => setHeaders({ ...cookie }));
  }, [isOwn]);

  function tryAgain() {
    setLoading(true);
    setFailed(false);
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header navigation={navigation} headerLeftIcon="close" />
      {hasFailed ? (
        <ErrorView style={styles.page} actionLabel={t('try_again')} action={tryAgain} />
      ) : (
        headers && (
          <WebView
            source={{ uri, headers }}
            onLoadEnd={() => setLoading(false)}
            onError={() => setFailed(true)}
          />
        )
      )}
      {isLoading && !hasFailed && <Progress style={styles.loading} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
