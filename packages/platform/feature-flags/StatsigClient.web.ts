import { askSandbox } from '@platform/sandbox';

type Flags = Record<string, boolean>;

export class StatsigClient {
  private flags: Flags = {};

  async initialize() {
    this.flags = await askSandbox<Flags>('flags', '/flags').catch(() => ({}));
  }

  isOn(flag: string) {
    return this.flags[flag] ?? false;
  }
}
