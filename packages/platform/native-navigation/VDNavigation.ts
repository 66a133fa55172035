import { NativeModules } from 'react-native';

/** Absent from builds without native screens of their own. */
const native = NativeModules.VDNavigation;

export const VDNavigation = {
  /** Opens a native screen; false when this build has none, so that the caller can lead elsewhere. */
  navigate(route: string, parameters?: object) {
    native?.navigate(route, parameters);
    return Boolean(native);
  },
};
