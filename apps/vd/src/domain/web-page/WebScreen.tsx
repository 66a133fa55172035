import { Config } from '@core/env';
import { useLeave } from '@core/navigation';
import { DeeplinkWhatsapp } from '@platform/external-apps';
import { encodeText } from '@platform/links';
import type { WebPage } from '@platform/web-view';
import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { searchParamsOf } from '@vd/base/links/addresses';
import { openRoute } from '@vd/base/navigation/openLink';
import { LIST } from '@vd/base/navigation/routes';
import { useUpsell } from '@vd/domain/availability';
import { useStore } from '@vd/domain/useStore';
import { BackButton } from '@vd/kit/headers/BackButton';
import { Toolbar } from '@vd/kit/headers/Toolbar';
import { TesselHeader } from '@vd/kit/TesselHeader';
import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getBillingAllowedOrigins, isAllowedBillingUrl } from './billingOrigins';
import { hasStackHeader } from './hasStackHeader';
import { handleWebViewMessage } from './messages/handleWebViewMessage';
import { PageCover } from './PageCover';
import { type PullToRefreshHandle, PullToRefreshWebView } from './PullToRefreshWebView';
import { usePageRefresh } from './usePageRefresh';
import { usePageToken } from './usePageToken';
import type { WebScreenParams } from './WebScreenParams';

type Screens = Record<string, WebScreenParams | undefined>;

interface Props {
  route: RouteProp<Screens>;
  navigation: NativeStackNavigationProp<Screens>;
}

/** Times that a page of the server's own failure is loaded again. */
const retryBudget = 3;

/** Posts the address of the page whenever a click has changed it. */
const trackClicks = `(() => {
  let known = '';
  const report = () => requestAnimationFrame(() => {
    if (location.href !== known) window.ReactNativeWebView.postMessage(location.href);
    known = location.href;
  });
  document.body.addEventListener('click', report, true);
  window.stopTrackingClicks = () => document.body.removeEventListener('click', report, true);
})();
true;`;

const stopTrackingClicks = 'window.stopTrackingClicks?.(); true;';

const PageScreen = observer(({ route, navigation }: Props) => {
  const { params = {} } = route;
  const store = useStore();
  const upsell = useUpsell();
  const { tellFailure } = useOutcomes();
  const view = useRef<PullToRefreshHandle>(null);
  const retries = useRef(retryBudget);
  const [address, setAddress] = useState(params.uri ?? '');
  const [isLeftAlone, setLeftAlone] = useState(false);
  const [isDownloading, setDownloading] = useState(false);
  const [isLoaded, setLoaded] = useState(false);
  const [title, setTitle] = useState('');
  const { isRefreshing, refresh, endRefresh } = usePageRefresh(view, 'reload');

  const isBilling = isAllowedBillingUrl(address, getBillingAllowedOrigins(store.appState.locale));
  const { token, isRefused, setRefused } = usePageToken({ isSent: isBilling });
  const source = useMemo(() => {
    const headers = token && isBilling ? { Authorization: `Bearer ${token}` } : undefined;
    return { uri: address, headers };
  }, [address, token, isBilling]);

  const isBare = params.isRemoveHeader && !params.useToolbar;
  // A page in which agents write asks before it lets them go. Until it shows its own way out, they need one all the same.
  const hasOwnHeader = isBare && params.pullToRefreshDisabled;

  const leave = useLeave();
  const close = () => {
    if (navigation.canGoBack()) leave();
  };
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  const filter = (page: WebPage) =>
    handleShouldStartLoading(page, {
      source: address,
      show: setAddress,
      endRefresh,
      retry() {
        if (retries.current === 0) return false;
        retries.current -= 1;
        view.current?.reload();
        return true;
      },
    });

  return (
    <SafeAreaView
      edges={hasStackHeader(params) ? ['bottom'] : ['top', 'bottom']}
      style={[styles.screen, { backgroundColor: params.safeAreaBackgroundColor }]}
    >
      {params.statusBarColor && <StatusBar barStyle={params.statusBarColor} />}
      {params.useToolbar && (
        <Toolbar
          id="webview-toolbar"
          headerTitle={params.headerTitle || ' '}
          iconGoBack={params.iconGoBack}
          iconStyle={params.iconStyle}
          onPressLeft={goBack}
        />
      )}
      {isBare && !hasOwnHeader && (
        <TesselHeader title={params.headerTitle || title} onBack={goBack} />
      )}
      <PullToRefreshWebView
        key={token}
        ref={view}
        testID="web-page"
        source={source}
        userAgent={params.useDefaultUserAgent ? undefined : store.appState.userAgent}
        injectedJavaScript={trackClicks}
        isRefreshing={isRefreshing}
        onRefresh={params.pullToRefreshDisabled || isLeftAlone ? undefined : refresh}
        onInternetOff={endRefresh}
        onLoadStart={() => setRefused(false)}
        onHttpError={() => setRefused(true)}
        onLoadEnd={() => {
          setLoaded(true);
          endRefresh();
        }}
        onNavigationStateChange={(page) => {
          const isNamed = !page.loading && !page.url.includes(page.title);
          if (isNamed) setTitle(page.title);
          filter(page);
        }}
        onShouldStartLoadWithRequest={filter}
        onMessage={({ nativeEvent }) =>
          handleWebViewMessage(nativeEvent.data, {
            params,
            store,
            upsell,
            replace: (next) => navigation.replace(route.name, next),
            isInFront: navigation.isFocused,
            close,
            refresh,
            leaveAlone() {
              setLeftAlone(true);
              view.current?.injectJavaScript(stopTrackingClicks);
            },
            setDownloading,
            tell: tellFailure,
          })
        }
      />
      {(!isLoaded || isDownloading) && <PageCover isBlocking={isDownloading} />}
      {hasOwnHeader && (!isLoaded || isRefused) && (
        <SafeAreaView edges={['top']} style={styles.wayOut}>
          <BackButton onPress={goBack} />
        </SafeAreaView>
      )}
    </SafeAreaView>
  );
});

/** One of the operator's web pages, which may ask the app to do things. */
export const WebScreen = (props: Props) => (
  // A link may name another page while one is open.
  <PageScreen key={props.route.params?.uri} {...props} />
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  wayOut: { position: 'absolute', top: 12, left: 16 },
});

interface Screen {
  /** The address that the screen itself has asked for. */
  source: string;
  show(address: string): void;
  /** Loads the page again, if that has not been tried too often. */
  retry(): boolean;
  endRefresh(): void;
}

const beginsWith = (address: string, prefix: string) => prefix !== '' && address.startsWith(prefix);

/** The chat that a link to WhatsApp opens. */
function readChat(address: string) {
  const isLong = beginsWith(address, Config.WHATSAPP_API);
  if (!isLong && !beginsWith(address, Config.WHATSAPP_LINKS)) return undefined;
  const query = searchParamsOf(address);
  const read = (name: string) => query.getAll(name).join('');
  const [path = ''] = address.slice(Config.WHATSAPP_LINKS.length).split('?');
  return { phone: isLong ? read('phone') : path, message: encodeText(read('text')) };
}

/** Whether a page may go where it wants to, or has got to. Some links belong to other places than a web view. */
function handleShouldStartLoading(page: WebPage, screen: Screen) {
  const { url, title, loading, isAskedByOthers } = page;
  // An iPhone asks before it loads the page again, too, still with the old title.
  if (title === '500' && !loading && screen.retry()) return false;
  if (url.includes('listing_management') && !isAskedByOthers) {
    openRoute(LIST);
    return false;
  }
  const chat = !isAskedByOthers && readChat(url);
  if (chat) {
    DeeplinkWhatsapp.link(chat);
    return false;
  }
  if (!loading) screen.endRefresh();
  // The check of a visitor must be the page itself. Its own load comes by here, too.
  const isCheck = [...searchParamsOf(url).keys()].some((name) => /^__cf_chl_\w+$/.test(name));
  if (!isCheck || url === screen.source) return true;
  screen.show(url);
  return false;
}
