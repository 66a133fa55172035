import { spawn } from 'node:child_process';
import { startSandbox } from '../sandbox/startSandbox';
import { readSettings } from '../settings/readSettings';
import { serveDevelopment } from './serveDevelopment';

/** As `start`, but the app changes as its code does, in the browser and on connected phones. */
export async function develop() {
  const settings = readSettings(process.env);
  const { url } = await serveDevelopment(settings, Number(process.env.PORT || 4401));
  const sandbox = settings.ENV === 'sandbox' ? await startSandbox() : '';
  console.log(`${settings.APP_NAME} (${settings.BUILD_PROFILE}): ${url}\n${sandbox}\n`);
  spawn('expo start', { shell: true, stdio: 'inherit' }).once('exit', process.exit);
}
