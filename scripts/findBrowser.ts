import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'Google Chrome', 'chrome.exe'];
const folders = [
  ...(process.env.PATH ?? '').split(delimiter),
  '/Applications/Google Chrome.app/Contents/MacOS',
  'C:/Program Files/Google/Chrome/Application',
];

/** The Chromium or Chrome of this machine: the setting CHROMIUM, or the first that is installed. */
export const findBrowser = () =>
  process.env.CHROMIUM ||
  folders.flatMap((folder) => names.map((name) => join(folder, name))).find(existsSync);
