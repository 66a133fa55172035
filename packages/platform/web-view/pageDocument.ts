/** What a page in the browser's frame tells the app. */
export type PageReport =
  | { kind: 'message'; data: string }
  | { kind: 'navigation'; url: string }
  | { kind: 'loaded'; title: string }
  | { kind: 'scroll'; y: number };

/** Runs inside the page, and gives it what a phone's web view would. */
function bridge() {
  const tell = (report: PageReport) => window.parent.postMessage(report, '*');
  Object.assign(window, {
    ReactNativeWebView: { postMessage: (data: string) => tell({ kind: 'message', data }) },
  });
  // An isolated page may not touch the browser's cookies, not even read them.
  let cookies: string[] = [];
  Object.defineProperty(document, 'cookie', {
    get: () => cookies.join('; '),
    set: (entry: string) => {
      cookies = [...cookies, entry.split(';')[0] ?? ''];
    },
  });
  window.addEventListener('message', ({ data, source }) => {
    // biome-ignore lint/security/noGlobalEval: running the app's scripts is what it is for
    if (source === window.parent) window.eval(data);
  });
  window.addEventListener('scroll', () => tell({ kind: 'scroll', y: window.scrollY }));
  window.addEventListener('load', () => tell({ kind: 'loaded', title: document.title }));
  window.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    tell({ kind: 'navigation', url: link.href });
  });
}

const script = (code: string) => `<script>${code.replaceAll('</', '<\\/')}\n</script>`;

/** A page with the bridge and the app's scripts written into it. */
export const pageDocument = (html: string, base: string, first = '', last = '') =>
  [
    '<!doctype html>',
    `<base href="${encodeURI(base)}">`,
    script(`(${bridge})()`),
    script(first),
    html,
    script(`addEventListener('load', () => {\n${last}\n})`),
  ].join('\n');
