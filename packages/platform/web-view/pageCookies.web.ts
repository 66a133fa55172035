/** An isolated page of the browser's web view has none: see `WebView.web.tsx`. */
export const pageCookies: typeof import('./pageCookies').pageCookies = {
  async give() {},
  read: async () => ({}),
};
