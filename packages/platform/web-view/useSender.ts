import { useRef } from 'react';
import { isOwnSite } from './isOwnSite';
import type { WebPage, WebSource } from './WebView';

/** Follows which page a web view shows: links may have led to one of somebody else. */
export function useSender({ uri = '', html }: WebSource) {
  // A page that the app has written itself has no address of the web.
  const isOurs = (url: string) => isOwnSite(url) || (html !== undefined && !/^https?:/i.test(url));
  const shown = useRef({ url: uri, isAskedByOthers: false });

  return {
    isOurs,
    isOursShown: () => isOurs(shown.current.url),

    /** Whether a page of somebody else has led to the one that is shown. */
    isAskedByOthers: () => shown.current.isAskedByOthers,

    follow({ url }: WebPage) {
      if (/^https?:/i.test(url) && url !== shown.current.url) {
        shown.current = { url, isAskedByOthers: !isOurs(shown.current.url) };
      }
    },
  };
}
