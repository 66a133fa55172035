/** A phone has a back button of its own, which the navigation follows by itself. */
export const useBrowserHistory: typeof import('./useBrowserHistory.web').useBrowserHistory =
  () => {};
