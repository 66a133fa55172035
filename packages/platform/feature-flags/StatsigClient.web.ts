import { askSandbox } from '@platform/sandbox';

type Flags = Record<string, boolean>;

export class StatsigClient {
  private flags: Flags = {};

  /** No start waits for them. */
  async initialize() {
    askSandbox<Flags>('flags', '/flags').then(
      (flags) => {
        this.flags = flags;
      },
      () => {},
    );
  }

  isOn(flag: string) {
    return this.flags[flag] ?? false;
  }
}
