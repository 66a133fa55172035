import { askSandbox } from '@platform/sandbox';
import type { ReportedUser } from './crashReports';

let maySend = async () => false;
let tags: Record<string, string | boolean | undefined> = {};
let user: ReportedUser | null = null;

export const crashReports: typeof import('./crashReports').crashReports = {
  init(settings) {
    maySend = settings.maySend;
    globalThis.addEventListener('error', ({ error }) => this.capture(error));
  },

  wrap: (Root) => Root,

  followNavigation() {},

  capture(exception, extras = {}, scope = {}) {
    const { name, message, stack } =
      exception instanceof Error ? exception : new Error(String(exception));
    const report = { name, message, stack, extras, ...scope, tags, user };
    maySend()
      .then((isAllowed) => isAllowed && askSandbox('crash-reports', '/reports', report))
      .catch(() => {});
  },

  setTags(added) {
    tags = { ...tags, ...added };
  },

  setUser(next) {
    user = next;
  },
};
