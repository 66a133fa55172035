import { mkdirSync } from 'node:fs';
import { startSandbox } from '../sandbox/startSandbox';
import { readSettings } from '../settings/readSettings';
import { buildWeb } from './buildWeb';
import { serveApp } from './serveApp';

const folder = 'build/web';

/** Starts the app in the browser and, unless it talks to real services, the sandbox. */
export async function start() {
  // As agents have it: a build of the team would begin with a page for testers.
  const settings = readSettings({ FLAVOR: '', ...process.env });
  mkdirSync(folder, { recursive: true });
  const { url } = await serveApp(folder, settings, Number(process.env.PORT || 4401));
  const sandbox = settings.ENV === 'sandbox' ? await startSandbox() : '';
  console.log('Building the app ...');
  buildWeb(folder);
  console.log(`${settings.APP_NAME} (${settings.BUILD_PROFILE}): ${url}\n${sandbox}`);
}
