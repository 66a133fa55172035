/** A page has no start screen. */
export const splash: typeof import('./splash').splash = {
  keep() {},
  hide() {},
};
