import { links } from '@platform/links';
import type { Ref } from 'react';
import type { WebView as Library, WebViewProps as LibraryProps } from 'react-native-webview';
import { cookieSettings } from './cookieSettings';
import { PageView } from './PageView';
import { usePageProcess } from './usePageProcess';
import { useSender } from './useSender';

export interface WebPage {
  url: string;
  title: string;
  loading: boolean;
  /** Told by an iPhone: false for a page within the page. */
  isTopFrame?: boolean;
  /** A page of somebody else leads there. It must not open other screens or apps by that. */
  isAskedByOthers?: boolean;
}

/** A page by its address, or by its text. */
export type WebSource =
  | {
      uri: string;
      headers?: Record<string, string>;
      /** Each as a name, "=" and the value. They need `sharedCookiesEnabled`. */
      cookies?: string[];
      /** Addresses of the sites that get them; that of the page alone, unless said otherwise. */
      cookieSites?: string[];
      html?: undefined;
      baseUrl?: undefined;
    }
  | {
      html: string;
      baseUrl?: string;
      uri?: undefined;
      headers?: undefined;
      cookies?: undefined;
      cookieSites?: undefined;
    };

export interface WebViewHandle {
  reload(): void;
  goBack(): void;
  /** Runs a script in the page. */
  injectJavaScript(script: string): void;
}

/** How the page is drawn and what it may do; a browser decides most of it by itself. */
type Settings = Pick<
  LibraryProps,
  | 'allowsInlineMediaPlayback'
  | 'basicAuthCredential'
  | 'bounces'
  | 'cacheEnabled'
  | 'containerStyle'
  | 'domStorageEnabled'
  | 'incognito'
  | 'javaScriptEnabled'
  | 'mediaPlaybackRequiresUserAction'
  | 'nestedScrollEnabled'
  | 'onLayout'
  | 'originWhitelist'
  | 'pointerEvents'
  | 'pullToRefreshEnabled'
  | 'scalesPageToFit'
  | 'scrollEnabled'
  | 'sharedCookiesEnabled'
  | 'style'
  | 'testID'
  | 'textZoom'
  | 'thirdPartyCookiesEnabled'
  | 'userAgent'
>;

export interface WebViewProps extends Settings {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  /** Runs when the page has loaded. */
  injectedJavaScript?: string;
  /** Runs before any script of the page. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** What a page posted to `window.ReactNativeWebView`, if it is one of ours. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  onLoadStart?: (event: { nativeEvent: WebPage }) => void;
  /** Also after a failure. */
  onLoadEnd?: (event: { nativeEvent: WebPage }) => void;
  onError?: (event: { nativeEvent: WebPage & { description: string } }) => void;
  /** The server refuses the page, and may say so in one of its own. */
  onHttpError?: (event: { nativeEvent: WebPage & { statusCode: number } }) => void;
  onNavigationStateChange?: (page: WebPage) => void;
  /** The phone has ended the page, and the agent is back. By itself it begins anew with the same source. */
  onLost?: () => void;
  /** Whether a navigation of the page may go on. */
  onShouldStartLoadWithRequest?: (page: WebPage) => boolean;
  onScroll?: (event: { nativeEvent: { contentOffset: { x: number; y: number } } }) => void;
}

const isPage = ({ url }: WebPage) => /^(https?|about):/i.test(url);

/** A web page inside the app. */
export function WebView({
  ref,
  onLost,
  onShouldStartLoadWithRequest: mayLoad,
  ...props
}: WebViewProps) {
  const { process, end } = usePageProcess(onLost);
  const sender = useSender(props.source);
  return (
    <PageView
      key={process}
      onContentProcessDidTerminate={end}
      onRenderProcessGone={end}
      // By itself the library asks first whether another app takes a link, and Android says no to all.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(page) => {
        const isAskedByOthers = !sender.isOursShown() || page.isTopFrame === false;
        if (props.originWhitelist || isPage(page)) {
          return mayLoad?.({ ...page, isAskedByOthers }) ?? true;
        }
        if (!isAskedByOthers) links.open(page.url);
        return false;
      }}
      {...(props.sharedCookiesEnabled && cookieSettings)}
      {...props}
      onMessage={
        props.onMessage &&
        ((event) => sender.isOurs(event.nativeEvent.url) && props.onMessage?.(event))
      }
      onLoadStart={(event) => {
        sender.begin(event.nativeEvent);
        props.onLoadStart?.(event);
      }}
      onLoad={(event) => sender.arrive(event.nativeEvent)}
      onNavigationStateChange={(page) =>
        props.onNavigationStateChange?.({ ...page, isAskedByOthers: sender.isAskedByOthers() })
      }
      ref={ref as Ref<Library>}
    />
  );
}
