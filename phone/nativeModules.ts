import { randomUUID } from 'node:crypto';
import type { Settings } from '../settings/Settings';
import { database } from './database';
import { standIn } from './standIn';

const display = { width: 390, height: 844, scale: 3, fontScale: 1 };
const subscription = { remove: () => {} };
const links = standIn({ getInitialURL: async () => null });

/** Forgets nothing until the app ends. */
function keyValueStore() {
  const items = new Map<string, unknown>();
  return standIn({
    set: (key: string, value: unknown) => void items.set(key, value),
    getString: (key: string) => items.get(key),
    contains: (key: string) => items.has(key),
    remove: (key: string) => items.delete(key),
    addOnValueChangedListener: () => subscription,
    getAllKeys: () => [...items.keys()],
  });
}

interface Report {
  message?: string;
  exception?: {
    values: { type: string; value: string; stacktrace?: { frames: { function: string }[] } }[];
  };
}
const describe = ({ message, exception }: Report) =>
  exception?.values
    .map(({ type, value, stacktrace }) => {
      const callers = stacktrace?.frames.map((frame) => frame.function).reverse();
      return `${type}: ${value}\n  in ${callers?.join(' < ')}`;
    })
    .join('\n') ?? String(message);

/** Modules of which the start of the app wants more than that they are there. */
export const nativeModules = (onFault: (fault: string) => void) => ({
  BlobModule: null, // the app goes by without
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: {
        window: display,
        screen: display,
        windowPhysicalPixels: display,
        screenPhysicalPixels: display,
      },
    }),
  },
  PlatformConstants: {
    getConstants: () => ({ Version: 35, osVersion: '18.1', reactNativeVersion: {} }),
  },
  EXDevLauncher: null,
  IntentAndroid: links,
  KeyboardController: standIn({
    getConstants: () => ({}),
    viewPositionInWindow: async () => ({ x: 0, y: 0 }),
  }),
  LinkingManager: links,
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: standIn({
    getReactNativeStartupTiming: () => ({}),
    getSupportedPerformanceEntryTypes: () => [],
    now: () => performance.now(),
  }),
  // What earlier releases kept; the library looks for it under this name first.
  PlatformLocalStorage: standIn({
    getAllKeys: (answer: (error: null, keys: string[]) => void) => answer(null, []),
  }),
  ReanimatedModule: { installTurboModule: () => true },
  RNCNetInfo: standIn({
    getCurrentState: async () => ({ isConnected: true, isInternetReachable: true }),
  }),
  RNPermissions: standIn({
    checkNotifications: async () => ({ status: 'granted', settings: {} }),
  }),
  // An error that the app itself catches is told to the crash reporter alone.
  RNSentry: standIn(
    {
      initNativeSdk: async () => true,
      captureEnvelope: async (data: string) => {
        const [, kind = '', report = ''] = Buffer.from(data, 'base64').toString().split('\n');
        if (JSON.parse(kind).type === 'event') onFault(describe(JSON.parse(report)));
        return true;
      },
    },
    async () => null,
  ),
});

/** The same among the modules of Expo. */
export const expoModules = (settings: Settings) => ({
  ExpoApplication: standIn({ nativeApplicationVersion: settings.VERSION }),
  ExpoCrypto: standIn({ randomUUID }),
  ExpoGo: undefined,
  ExponentConstants: standIn({ manifest: JSON.stringify({ extra: { settings } }) }),
  FileSystem: standIn({
    cacheDirectory: 'file:///cache/',
    FileSystemDirectory: class {
      exists = false;
      constructor(readonly uri: string) {}
      validatePath() {}
    },
  }),
  ExpoSecureStore: standIn({ getValueWithKeySync: () => null }),
  ExpoSQLite: standIn(database),
  ExpoUpdates: standIn({
    addListener: () => subscription,
    isEnabled: false,
    manifest: undefined,
    manifestString: undefined,
  }),
});

export const nitroModules = () => {
  const store = keyValueStore();
  return standIn({
    box: (content: unknown) => ({ unbox: () => content }),
    createHybridObject: () => standIn({ createMMKV: () => store, getBaseDirectory: () => '/' }),
  });
};
