import { useState } from 'react';
import { WebView as Library, type WebViewProps as LibraryProps } from 'react-native-webview';
import { pageCookies } from './pageCookies';
import type { WebSource } from './WebView';

export type PageViewProps = Omit<LibraryProps, 'source'> & {
  ref?: React.Ref<Library>;
  source: WebSource;
};

const blank = { html: '<html></html>' };

/**
 * The phone's view of a page. Cookies of its source lie in the phone's store, which gives them to their own
 * sites and to no script of ours. Android empties that store whenever an incognito view comes: they are given
 * once the view has shown an empty page, and then the real one loads.
 */
export function PageView({ source, ...view }: PageViewProps) {
  const { cookies = [], cookieSites = [source.uri ?? ''], ...page } = source;
  const [isBegun, setBegun] = useState(cookies.length === 0);
  if (isBegun) return <Library {...view} source={page} />;
  return (
    <Library
      {...view}
      source={blank}
      onLoadEnd={() =>
        Promise.all(cookieSites.map((site) => pageCookies.give(site, cookies))).then(
          () => setBegun(true),
          // Without them the site would ask for a login.
          () => view.onError?.({ nativeEvent: failureOf(source.uri) } as never),
        )
      }
    />
  );
}

const failureOf = (url = '') => ({
  url,
  title: '',
  loading: false,
  description: 'The phone took no cookies.',
});
