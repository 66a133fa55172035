import { askSandbox } from '@platform/sandbox';

export const firebaseAnalytics: typeof import('./firebaseAnalytics').firebaseAnalytics = {
  async logEvent(event, properties = {}) {
    await askSandbox('analytics', '/events', { type: 'firebase', event, properties });
  },
};
