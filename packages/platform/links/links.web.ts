import { isOpenable } from './isOpenable';

/**
 * A page is handed a link behind the "#" of its own address. It does not stay there: the link would
 * open again whenever the agent comes back to that address.
 */
function take() {
  const link = location.hash.slice(1);
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  try {
    return decodeURIComponent(link);
  } catch {
    return link;
  }
}

const launchLink = take();

export const links: typeof import('./links').links = {
  initial: async () => launchLink || null,

  subscribe(listener) {
    const report = () => {
      const link = take();
      if (link) listener(link);
    };
    globalThis.addEventListener('hashchange', report);
    return () => globalThis.removeEventListener('hashchange', report);
  },

  async open(address) {
    if (!isOpenable(address)) return false;
    globalThis.open(address, /^https?:/i.test(address) ? '_blank' : '_self', 'noopener');
    return true;
  },

  openSettings: async () => {},
};
