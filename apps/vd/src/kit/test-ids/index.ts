export { injectTabBarViewId } from './injectTabBarViewId';
export { injectViewId } from './injectViewId';
export { removeSpaces } from './removeSpaces';
