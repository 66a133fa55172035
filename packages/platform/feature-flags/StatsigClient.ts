import { serviceCache } from '@platform/service-cache';
import { buildSettings } from '@platform/settings';
import { StatsigClient as Library } from '@statsig/js-client';

const storageProvider = {
  isReady: () => true,
  isReadyResolver: () => null,
  getProviderName: () => 'serviceCache',
  getItem: (key: string) => serviceCache().getString(key) ?? null,
  setItem: (key: string, value: string) => serviceCache().set(key, value),
  removeItem: (key: string) => void serviceCache().remove(key),
  getAllKeys: () => serviceCache().getAllKeys(),
};

/** The feature flags of the app as such; those of an agent come from the operator's own service. */
export class StatsigClient {
  private library?: Library;

  /** Waits for nobody: the flags of the last launch hold, and new ones are fetched for the next. */
  async initialize() {
    const { FLAGS_KEY, ORIGINS } = buildSettings;
    if (!FLAGS_KEY) return;
    const networkConfig = { api: ORIGINS.flags };
    this.library = new Library(FLAGS_KEY, {}, { networkConfig, storageProvider });
    this.library.initializeSync();
  }

  isOn(flag: string) {
    return this.library?.checkGate(flag) ?? false;
  }
}
