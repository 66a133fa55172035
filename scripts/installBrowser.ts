import { execSync } from 'node:child_process';
import { findBrowser } from './findBrowser';

const commands: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'sudo apt-get install chromium',
  darwin: 'brew install --cask google-chrome',
  win32: 'winget install Google.Chrome',
};

/** Where no browser is found, root gets one from the system's packages; others are told how. */
export function installBrowser() {
  if (findBrowser()) return;
  if (process.platform !== 'linux' || process.getuid?.() !== 0) {
    const command = commands[process.platform];
    throw new Error(`No Chromium found. Install it with "${command}", or name one in CHROMIUM.`);
  }
  console.log('Installing Chromium ...');
  execSync('apt-get update && apt-get install --yes chromium', {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}
