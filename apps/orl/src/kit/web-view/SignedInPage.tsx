import { Config } from '@core/env';
import { Application, StringifyAsyncStorage } from '@orl/shell/application';
import { t } from '@orl/shell/texts';
import { session, signOutIfInvalid } from '@orl/state/session';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorView } from '../error-view';
import { ExpiredAccount } from '../expired-account';
import { Progress } from '../progress';
import { FormattedToken } from './FormattedToken';
import { IncognitoWebView, type IncognitoWebViewProps } from './IncognitoWebView';
import { isOwnPage } from './isOwnPage';

interface Props extends Pick<IncognitoWebViewProps, 'ref' | 'onMessage' | 'onLinkPressed'> {
  uri: string;
  /** The login is read again when it changes. */
  screen?: unknown;
  /** Whether the agent sees the page, and neither waits for it nor reads why it is not there. */
  onShown?: (isShown: boolean) => void;
}

const { WEB_USERNAME: username, WEB_PASSWORD: password } = Config;

/** The sites of the test environments are closed to the public. */
const authorization =
  Application.isInternal && username ? { basic: { username, password } } : undefined;

const outsideLinks = [/^(tel|mailto|sms|smsto|mms|mmsto|listingid):/i];

/** Nothing until the login is read. */
function useCookies(uri: string, screen: unknown) {
  const [cookies, setCookies] = useState<string[]>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen may come with another login
  useEffect(() => {
    let isCurrent = true;
    StringifyAsyncStorage.getItem<Record<string, string>>(StringifyAsyncStorage.KEY.authToken)
      .catch(() => null)
      .then((login) => isCurrent && setCookies(isOwnPage(uri) ? FormattedToken(login) : []));
    return () => {
      isCurrent = false;
      setCookies(undefined);
    };
  }, [uri, screen]);
  return cookies;
}

/** One of the operator's pages, in which the agent is signed in. */
export function SignedInPage({ uri, screen, onShown, ...page }: Props) {
  const cookies = useCookies(uri, screen);
  const [state, setState] = useState<'loading' | 'shown' | 'failed' | 'expired'>('loading');

  const report = useEffectEvent((isShown: boolean) => onShown?.(isShown));
  useEffect(() => report(state === 'shown'), [state]);

  /** The site says by the address where it has led the agent. */
  function arrive({ url }: { url: string }) {
    if (url.includes('expiry')) return setState('expired');
    setState((before) => (before === 'failed' ? before : 'shown'));
    if (!url.includes('login?client_id=')) return;
    session.invalidUser = true;
    signOutIfInvalid().catch(() => {});
  }

  if (state === 'expired') return <ExpiredAccount />;
  if (state === 'failed') {
    const tryAgain = () => setState('loading');
    return <ErrorView style={styles.page} actionLabel={t('try_again')} action={tryAgain} />;
  }
  return (
    <View style={styles.page}>
      {cookies && (
        <IncognitoWebView
          {...page}
          style={styles.page}
          source={{ uri, cookies, authorization: isOwnPage(uri) ? authorization : undefined }}
          interceptLinks={outsideLinks}
          onLoadEnd={arrive}
          onError={() => setState('failed')}
        />
      )}
      {(!cookies || state === 'loading') && <Progress style={styles.loading} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
