import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWeb } from '../scripts/buildWeb';

/**
 * Builds the app for all journeys, in a folder of its own, so that several runs don't meet. `APP_BUILD`
 * names a folder that holds it already.
 */
export default function buildApp() {
  if (process.env.APP_BUILD) return undefined;
  const folder = mkdtempSync(join(tmpdir(), 'journeys-'));
  process.env.APP_BUILD = folder;
  buildWeb(folder);
  return () => rmSync(folder, { recursive: true });
}
