export { type ForceUpdate, forceUpdateContext } from './forceUpdateContext';
export { isNeedToUpdate } from './isNeedToUpdate';
export { useRemoteConfig } from './useRemoteConfig';
