import { execSync } from 'node:child_process';
import { resolve } from 'node:path';

/** The app and the blank app, each as it is released. */
export const builds = { app: 'build/bench-app', blank: 'build/bench-blank' };

const build = (folder: string, env = {}) =>
  execSync(`expo export --platform web --output-dir ${folder}`, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

export default function buildApps() {
  build(builds.app);
  build(builds.blank, { EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/metro.config.js') });
}
