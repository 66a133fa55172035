import { askSandbox } from '@platform/sandbox';

let values: Record<string, string> = {};

export const remoteConfig: typeof import('./remoteConfig').remoteConfig = {
  async setMinimumFetchInterval() {},

  async fetchAndActivate() {
    values = await askSandbox('remote-config', '/values');
  },

  text: (key) => values[key] ?? '',
  flag: (key) => values[key] === 'true',
  number: (key) => Number(values[key] ?? 0),
};
