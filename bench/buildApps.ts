import { resolve } from 'node:path';
import buildApp from '../journeys/buildApp';
import { buildWeb } from '../scripts/buildWeb';

export const blankBuild = 'build/blank';

/** Builds the app and, to measure it against, the blank app. */
export default function buildApps() {
  buildWeb(blankBuild, { EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/metro.config.js') });
  return buildApp();
}
