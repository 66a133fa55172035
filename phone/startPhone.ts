import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import type { Settings } from '../settings/Settings';
import { expoModules, nativeModules, nitroModules } from './nativeModules';
import { network } from './network';
import { standIn } from './standIn';
import { Views } from './Views';

/** What Node.js has and the script engine of phones has not, and the classes that Expo brings. */
const prepare = `
  delete globalThis.console;
  delete globalThis.WebAssembly;
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) {
    delete Intl[name];
  }
  class EventEmitter {
    addListener() { return { remove() {} }; }
    removeListener() {}
    removeAllListeners() {}
    emit() {}
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {}
  class SharedRef extends SharedObject {}
  globalThis.expo = { EventEmitter, NativeModule, SharedObject, SharedRef };
`;

/** The modules that a build has. Those that are not known do nothing. */
const moduleTable = (linked: Set<string>, known: Record<string, unknown>) =>
  new Proxy(known, {
    get: (_, name) => {
      if (name === '__esModule') return false;
      if (name in known) return known[String(name)];
      return linked.has(String(name)) ? standIn({ getConstants: () => ({}) }) : undefined;
    },
  });

/** Runs the script of a phone build where a phone's native side is replaced. */
export function startPhone(script: string, settings: Settings, linked: Set<string>) {
  const faults: string[] = [];
  const onFault = (fault: string) => void faults.push(fault);
  const views = new Views(onFault);

  const context = createContext();
  const phone = runInContext('globalThis', context);
  runInContext(prepare, context);
  // What comes from outside has to be made of the app's own objects.
  const emit = (event: string, content: unknown) =>
    phone.__rctDeviceEventEmitter.emit(event, phone.JSON.parse(JSON.stringify(content)));
  Object.assign(phone.expo, {
    modules: moduleTable(linked, expoModules(settings)),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  });
  Object.assign(phone, {
    global: phone,
    atob,
    btoa,
    cancelAnimationFrame: clearTimeout,
    clearInterval,
    clearTimeout,
    requestAnimationFrame: (draw: (time: number) => void) =>
      setTimeout(() => draw(performance.now()), 16),
    setInterval,
    setTimeout,
    TextEncoder,
    HermesInternal: standIn({ hasPromise: () => true, getRuntimeProperties: () => ({}) }),
    nativeFabricUIManager: standIn(views.manager),
    nativeLoggingHook: (line: string, level: number) => level > 2 && onFault(line),
    nativeModuleProxy: moduleTable(linked, {
      ...nativeModules(onFault),
      Networking: network(emit),
      NitroModules: {
        install: () => void Object.assign(phone, { NitroModulesProxy: nitroModules() }),
      },
    }),
    nativePerformanceNow: () => performance.now(),
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$registerCallableModule: () => {},
    __nativeComponentRegistry__hasComponent: () => true,
    // Animations run on a thread of their own, which is not there and so changes no value.
    __reanimatedModuleProxy: standIn({
      getStaticFeatureFlag: (name: string) => name === 'USE_SYNCHRONIZABLE_FOR_MUTABLES',
    }),
    __workletsModuleProxy: standIn({ synchronizableGetBlocking: () => false }, () => ({})),
  });

  runInContext(readFileSync(script, 'utf8'), context, { filename: script });
  phone.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  return { faults, views };
}
