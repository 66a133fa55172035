import { join, resolve } from 'node:path';
import buildApp from '../journeys/buildApp';
import { buildWeb } from '../scripts/buildWeb';

/** The blank app stands in the folder of the app, which each run has for itself. */
export const blankBuild = () => join(process.env.APP_BUILD ?? '', 'blank');

/** Builds the app and, to measure it against, the blank app. */
export default function buildApps() {
  const remove = buildApp();
  buildWeb(blankBuild(), { EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/metro.config.js') });
  return remove;
}
