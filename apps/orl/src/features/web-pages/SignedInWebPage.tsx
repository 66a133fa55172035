import { Config } from '@core/env';
import { ErrorView, Progress } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { AuthenticationHandler } from '@orl/state/session';
import { WebView } from '@platform/web-view';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : '');

/** Addresses also come from web pages: the login is for the operator's own alone. */
const isOwn = (address: string) =>
  Object.values(Config.ORIGINS).some((own) => originOf(own) === originOf(address));

/** A page of the operator, in which the agent is signed in. */
export function SignedInWebPage({ uri }: { uri: string }) {
  const [headers, setHeaders] = useState<Record<string, string>>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    const login = isOwn(uri) ? AuthenticationHandler.getAuthCookie() : Promise.resolve(null);
    login.then((cookie) => setHeaders({ ...cookie }));
  }, [uri]);

  function tryAgain() {
    setLoading(true);
    setFailed(false);
  }

  if (hasFailed) {
    return <ErrorView style={styles.page} actionLabel={t('try_again')} action={tryAgain} />;
  }
  return (
    <View style={styles.page}>
      {headers && (
        <WebView
          source={{ uri, headers }}
          onLoadEnd={() => setLoading(false)}
          onError={() => setFailed(true)}
        />
      )}
      {isLoading && <Progress style={styles.loading} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
