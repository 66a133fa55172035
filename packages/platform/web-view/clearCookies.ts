import { NativeModules } from 'react-native';

/** Forgets every cookie that web pages and requests of the app were given. */
export const clearCookies = () =>
  new Promise<void>((resolve) => NativeModules.Networking.clearCookies(() => resolve()));
