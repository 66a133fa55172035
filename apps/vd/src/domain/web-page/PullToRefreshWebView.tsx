import { type NetworkState, network } from '@platform/network';
import { WebView, type WebViewHandle, type WebViewProps } from '@platform/web-view';
import { forgetOthersThan } from '@platform/web-view/forgetOthersThan';
import { useStore } from '@vd/domain/useStore';
import { ScreenMessage } from '@vd/kit/navigation/ScreenMessage';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';

export interface PullToRefreshHandle extends Pick<WebViewHandle, 'reload' | 'injectJavaScript'> {
  /** Builds the web view anew, which forgets everything that the page has loaded. */
  forceRefresh(): void;
}

interface Props extends Omit<WebViewProps, 'ref'> {
  ref?: Ref<PullToRefreshHandle>;
  isRefreshing: boolean;
  /** Without it the page cannot be pulled. */
  onRefresh?: () => void;
  onInternetOff?: () => void;
}

/** A web page that loads again when it is pulled down, and after a failure when the network is back. */
export function PullToRefreshWebView({
  ref,
  isRefreshing,
  onRefresh,
  onInternetOff,
  ...page
}: Props) {
  const { auth } = useStore();
  const view = useRef<WebViewHandle>(null);
  const [loads, setLoads] = useState(0);
  const [isAtTop, setAtTop] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  const authorization = page.source.headers?.Authorization;

  const forceRefresh = () => {
    setFailed(false);
    setLoads((count) => count + 1);
  };
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    forceRefresh,
  }));

  const follow = useEffectEvent(({ isConnected }: NetworkState) => {
    if (isConnected === false) onInternetOff?.();
    else if (hasFailed) forceRefresh();
  });
  useEffect(() => network.subscribe(follow), []);

  if (hasFailed) {
    return <ScreenMessage title="common.something.went.wrong" retry={forceRefresh} />;
  }
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={onRefresh}
            // Otherwise a page that is scrolled down could not be scrolled up again.
            enabled={isAtTop}
          />
        )
      }
    >
      <WebView
        bounces={false}
        javaScriptEnabled
        sharedCookiesEnabled
        textZoom={100}
        injectedJavaScriptBeforeContentLoaded={forgetOthersThan(auth.agentId)}
        {...page}
        key={loads}
        ref={view}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
        onError={() => setFailed(true)}
        onHttpError={(refusal) => {
          page.onHttpError?.(refusal);
          const isCurrent = authorization === `Bearer ${auth.data?.accessToken}`;
          // Any request of the agent brings the next token, if this one has run out.
          if (isCurrent && refusal.nativeEvent.statusCode === 401) auth.getUserData();
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
