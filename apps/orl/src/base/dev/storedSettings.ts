import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { type DeveloperSettings, defaultSettings } from './useDev';

type Name = keyof DeveloperSettings;

const KEYS: Record<Name, string> = {
  registered: '@internal_dev_drawer_registered',
  endpoint: '@internal_dev_drawer_endpoint_key',
  logLevel: '@internal_dev_drawer_log_level_key',
  fetchLoggerEnabled: '@internal_dev_drawer_http_loging_key',
  fetchPolicy: '@internal_dev_drawer_fetch_policy_key',
  bypassedUpdate: '@internal_dev_drawer_bypassed_update_key',
};
const names = Object.keys(KEYS) as Name[];

/** What a developer has chosen stays across launches. */
export const storedSettings = {
  async read(): Promise<DeveloperSettings> {
    const stored = await StringifyAsyncStorage.multiGet<unknown>(
      names.map((name) => [KEYS[name], defaultSettings[name]]),
    );
    const entries = names.map((name) => [name, stored.get(KEYS[name])]);
    return { ...defaultSettings, ...Object.fromEntries(entries) };
  },

  write: (settings: Partial<DeveloperSettings>) =>
    StringifyAsyncStorage.multiSet(
      names.filter((name) => name in settings).map((name) => [KEYS[name], settings[name]]),
    ),
};
