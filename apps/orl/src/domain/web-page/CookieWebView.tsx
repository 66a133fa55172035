import { useUser } from '@orl/domain/session/useUser';
import { links } from '@platform/links';
import { type WebPage, WebView, type WebViewProps } from '@platform/web-view';
import { forgetOthersThan } from '@platform/web-view/forgetOthersThan';
import { isOwnSite } from '@platform/web-view/isOwnSite';
import { signedInSites } from './ownSites';

export interface CookieWebViewProps
  extends Pick<WebViewProps, 'ref' | 'style' | 'onMessage' | 'onError' | 'onHttpError' | 'onLost'> {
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
 * A page that leaves nothing behind on the phone, and begins with the given cookies. Only the operator's
 * sites are shown here: links to others open in the phone's browser.
 */
export function CookieWebView({
  source: { uri, cookies, authorization },
  interceptLinks = [],
  onLinkPressed,
  onLoadEnd,
  ...view
}: CookieWebViewProps) {
  const { user } = useUser();
  function mayOpen({ url, isTopFrame = true, isAskedByOthers }: WebPage) {
    if (interceptLinks.some((pattern) => pattern.test(url))) {
      if (!isAskedByOthers) onLinkPressed?.(url);
      return false;
    }
    if (!/^https?:/i.test(url)) return /^(about|blob):/i.test(url);
    if (!isTopFrame || url === uri || isOwnSite(url)) return true;
    links.open(url);
    return false;
  }

  return (
    <WebView
      {...view}
      incognito
      sharedCookiesEnabled
      injectedJavaScriptBeforeContentLoaded={forgetOthersThan(user?.id)}
      testID="signed-in-page"
      // Android forgets all cookies when a page opens: those that lie open behind it need theirs again.
      source={{ uri, cookies, cookieSites: signedInSites }}
      basicAuthCredential={authorization?.basic}
      originWhitelist={['*']} // others would be opened outside before anybody is asked
      onShouldStartLoadWithRequest={mayOpen}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.({ url: nativeEvent.url })}
    />
  );
}
