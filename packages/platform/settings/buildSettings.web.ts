import type { Settings } from '../../../settings/Settings';

declare global {
  var deskoraSettings: Settings;
}

/** The browser bundle is built once; the server that serves the page writes the settings into it. */
export const buildSettings: Settings = globalThis.deskoraSettings;
