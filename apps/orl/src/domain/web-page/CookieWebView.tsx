import { cookies as platformCookies } from '@platform/cookies';
import { type WebPage, WebView, type WebViewProps } from '@platform/web-view';
import { scriptLiteral } from '@platform/web-view/pageEvent';

export interface CookieWebViewProps
  extends Pick<WebViewProps, 'ref' | 'style' | 'onMessage' | 'onError'> {
  source: {
    uri: string;
    /** Each as a name, "=" and the value. */
    cookies: string[];
    authorization?: { basic: { username: string; password: string } };
  };
  /** Links that the page does not follow; `onLinkPressed` is told of them. */
  interceptLinks?: RegExp[];
  onLinkPressed?: (link: string) => void;
  onLoadEnd?: (event: { url: string }) => void;
}

/**
 * The header of the first request does not reach what the page itself asks for later. The script runs
 * in every page that a link leads to, and gives the cookies to those of the same site.
 */
const cookieScript = (uri: string, cookies: string[]) => `{
    const site = new URL(${scriptLiteral(uri)}).origin;
    const page = location.protocol === 'about:' ? document.baseURI : location.href;
    if (new URL(page).origin === site) {
      for (const cookie of ${scriptLiteral(cookies)}) document.cookie = cookie + '; path=/';
    }
  } true;`;

/** A page that leaves nothing behind on the phone, and begins with the given cookies. */
export function CookieWebView({
  source: { uri, cookies, authorization },
  interceptLinks = [],
  onLinkPressed,
  onLoadEnd,
  ...view
}: CookieWebViewProps) {
  function mayOpen({ url }: WebPage) {
    if (interceptLinks.some((pattern) => pattern.test(url))) {
      onLinkPressed?.(url);
      return false;
    }
    return /^(https?|about|blob):/.test(url);
  }

  return (
    <WebView
      {...view}
      incognito
      testID="signed-in-page"
      source={{
        uri,
        headers: cookies.length > 0 ? platformCookies.pageHeaders(cookies.join('; ')) : undefined,
      }}
      injectedJavaScriptBeforeContentLoaded={
        cookies.length > 0 ? cookieScript(uri, cookies) : undefined
      }
      basicAuthCredential={authorization?.basic}
      originWhitelist={['*']} // others would be opened outside before anybody is asked
      onShouldStartLoadWithRequest={mayOpen}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.({ url: nativeEvent.url })}
    />
  );
}
