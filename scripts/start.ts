import { execSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { startSandbox } from '../sandbox/startSandbox';
import { readSettings } from '../settings/readSettings';
import { serveApp, webBuild } from './serveApp';

/** Starts the app in the browser and, unless it talks to real services, the sandbox. */
export async function start() {
  const settings = readSettings(process.env);
  mkdirSync(webBuild, { recursive: true });
  const { url } = await serveApp(settings, { port: Number(process.env.PORT || 4401) });
  const sandbox = settings.ENV === 'sandbox' ? await startSandbox() : '';
  execSync('npm run --silent build:web', { stdio: 'inherit' });
  console.log(`\n${settings.APP_NAME} (${settings.BUILD_PROFILE}): ${url}\n${sandbox}`);
}
