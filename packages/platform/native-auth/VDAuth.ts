import { NativeEventEmitter, NativeModules } from 'react-native';

/** Absent from builds without native screens of their own. */
const native = NativeModules.VDAuth;

/** The native layer of the app asks the script for the agent's access token. */
export const VDAuth = {
  /** Calls whenever the native layer asks, until the result is called. */
  onRequest(answer: () => void): () => void {
    if (!native) return () => {};
    const subscription = new NativeEventEmitter(native).addListener('requestAuthData', answer);
    return () => subscription.remove();
  },

  setData(accessToken: string | undefined, tag: string) {
    native?.setData(accessToken, tag);
  },
};
