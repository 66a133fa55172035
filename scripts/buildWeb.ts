import { execSync } from 'node:child_process';

/** Builds the browser bundle as it is released. What the tool says is shown when it fails. */
export function buildWeb(folder: string, env = {}) {
  execSync(`npx expo export --platform web --output-dir ${folder}`, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}
