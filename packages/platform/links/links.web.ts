import { isOpenable } from './isOpenable';

/** A page is handed a link behind the "#" of its own address. */
const given = () => decodeURIComponent(location.hash.slice(1));

export const links: typeof import('./links').links = {
  initial: async () => given() || null,

  subscribe(listener) {
    const report = () => {
      if (given()) listener(given());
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
