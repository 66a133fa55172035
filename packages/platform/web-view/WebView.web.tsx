import { cookies as appCookies } from '@platform/cookies';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { type PageReport, pageDocument } from './pageDocument';
import { useSender } from './useSender';
import type { WebPage, WebViewProps } from './WebView';

/**
 * An isolated frame. The page is fetched and written into it, since a frame by itself sends no
 * headers and lets nobody in; a page that may not be fetched is shown as it is, without messages.
 */
export function WebView({ ref, source, style, testID, ...props }: WebViewProps) {
  const { uri = '', headers, cookies, cookieSites = [uri], html, baseUrl = 'about:blank' } = source;
  const sender = useSender(source);
  const frame = useRef<HTMLIFrameElement>(null);
  /** Where a link of the page led; forgotten when the app asks for another page. */
  const [followed, setFollowed] = useState({ from: uri, address: uri });
  const address = followed.from === uri ? followed.address : uri;
  const [loads, setLoads] = useState(0);
  /** Each load has a frame of its own: one that leads on adds to what the browser's back button undoes. */
  const key = `${loads} ${address}`;
  const [content, setContent] = useState<{ key: string; srcDoc?: string; src?: string }>();
  const page = (state: Partial<WebPage> = {}): WebPage => {
    return { url: address || baseUrl, title: '', loading: false, ...state };
  };

  const load = useEffectEvent(async (signal: AbortSignal) => {
    sender.begin(page());
    sender.arrive(page()); // the frame of the last one is gone
    props.onLoadStart?.({ nativeEvent: page({ loading: true }) });
    try {
      // As on a phone, a page that a link leads to gets no headers: among them may be a token.
      const request = appCookies.request({
        headers: {
          ...(address === uri && headers),
          ...(cookies && isOneOf(cookieSites, address) && { cookie: cookies.join('; ') }),
        },
        signal,
      });
      const reply = html === undefined ? await fetch(address, request) : undefined;
      const text = (await reply?.text()) ?? html ?? '';
      if (reply && !reply.ok) {
        props.onHttpError?.({ nativeEvent: { ...page(), statusCode: reply.status } });
      }
      const { injectedJavaScriptBeforeContentLoaded: first, injectedJavaScript: last } = props;
      setContent({ key, srcDoc: pageDocument(text, page().url, first, last) });
    } catch {
      if (signal.aborted) return;
      if (navigator.onLine) return setContent({ key, src: address });
      const failure = { ...page(), description: 'The page did not load.' };
      props.onError?.({ nativeEvent: failure });
      props.onLoadEnd?.({ nativeEvent: failure });
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each count is a load of its own
  useEffect(() => {
    const loading = new AbortController();
    load(loading.signal);
    return () => loading.abort();
  }, [address, html, loads]);

  const hear = useEffectEvent((report: PageReport) => {
    if (report.kind === 'message') {
      const { url } = page();
      if (sender.isOurs(url)) props.onMessage?.({ nativeEvent: { data: report.data, url } });
    } else if (report.kind === 'scroll') {
      props.onScroll?.({ nativeEvent: { contentOffset: { x: 0, y: report.y } } });
    } else if (report.kind === 'loaded') {
      const isAskedByOthers = sender.isAskedByOthers();
      props.onNavigationStateChange?.(page({ title: report.title, isAskedByOthers }));
      props.onLoadEnd?.({ nativeEvent: page({ title: report.title }) });
    } else {
      const isAskedByOthers = !sender.isOursShown();
      const next = page({ url: report.url, loading: true, isAskedByOthers });
      if (props.onShouldStartLoadWithRequest?.(next) !== false) {
        setFollowed({ from: uri, address: report.url });
      }
    }
  });

  useEffect(() => {
    const listener = ({ source, data }: MessageEvent<PageReport>) => {
      if (source === frame.current?.contentWindow) hear(data);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // A sheet that is dragged over the page would otherwise lose the pointer to it.
  useEffect(() => {
    const letPass = ({ type }: PointerEvent) => {
      if (frame.current) frame.current.style.pointerEvents = type === 'pointerdown' ? 'none' : '';
    };
    const types = ['pointerdown', 'pointerup', 'pointercancel'] as const;
    for (const type of types) window.addEventListener(type, letPass, true);
    return () => {
      for (const type of types) window.removeEventListener(type, letPass, true);
    };
  }, []);

  useImperativeHandle(ref, () => ({
    reload: () => setLoads((count) => count + 1),
    goBack: () => setFollowed({ from: uri, address: uri }),
    injectJavaScript: (code) => frame.current?.contentWindow?.postMessage(code, '*'),
  }));

  return (
    <View style={[{ flex: 1 }, style]} onLayout={props.onLayout}>
      {content?.key === key && (
        <iframe
          key={key}
          src={content.src}
          srcDoc={content.srcDoc}
          ref={frame}
          onLoad={() => content.src && props.onLoadEnd?.({ nativeEvent: page() })}
          title="web page"
          data-testid={testID}
          sandbox="allow-scripts allow-forms allow-popups"
          style={{ border: 0, width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}

/** Whom a phone would give the cookies of an address. */
const isOneOf = (sites: string[], address: string) =>
  URL.canParse(address) && sites.some((site) => new URL(site).host === new URL(address).host);
