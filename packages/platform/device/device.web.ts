import { buildSettings } from '@platform/settings';

export const device: typeof import('./device').device = {
  appName: buildSettings.APP_NAME,
  appVersion: buildSettings.VERSION,
  appBuild: '1',
  osVersion: '',
  model: 'Browser',
  apiLevel: 0,
};
