import { askSandbox } from '@platform/sandbox';

let lines: string[] = [];

export const crashLog: typeof import('./crashLog').crashLog = {
  write(line) {
    lines.push(line);
  },

  recordError({ message }) {
    askSandbox('crash-reports', '/log', { message, lines }).catch(() => {});
    lines = [];
  },
};
