import { useRef } from 'react';
import { isOwnSite } from './isOwnSite';
import type { WebPage, WebSource } from './WebView';

const isOnWeb = (url: string) => /^https?:/i.test(url);

/** Follows which page a web view shows: links may have led to one of somebody else. */
export function useSender({ uri = '', html }: WebSource) {
  // A page that the app has written itself has no address of the web.
  const isOurs = (url: string) => isOwnSite(url) || (html !== undefined && !isOnWeb(url));
  const shown = useRef(uri);
  const last = useRef({ url: uri, isAskedByOthers: false });

  return {
    isOurs,
    isOursShown: () => isOurs(shown.current),

    /** Whether a page of somebody else has led to the last one that was asked for. */
    isAskedByOthers: () => last.current.isAskedByOthers,

    /** The way to a page begins. On an iPhone the one before can still act until the next is there. */
    begin({ url }: WebPage) {
      if (!isOnWeb(url) || url === last.current.url) return;
      last.current = { url, isAskedByOthers: !isOurs(shown.current) };
      if (!isOurs(url)) shown.current = url;
    },

    /** Android also says so of a page whose load was broken off before it began. */
    arrive({ url }: WebPage) {
      const isThere = isOnWeb(url) && (!isOurs(url) || isOurs(last.current.url));
      if (isThere) shown.current = url;
    },
  };
}
