import { spawn } from 'node:child_process';
import { readSettings } from '../settings/readSettings';
import { serveDevelopment } from './serveDevelopment';

/** As `start`, but app and sandbox change as their code does, the app also on connected phones. */
export async function develop() {
  const settings = readSettings(process.env);
  const { url } = await serveDevelopment(settings, Number(process.env.PORT || 4401));
  console.log(`${settings.APP_NAME} (${settings.BUILD_PROFILE}): ${url}`);
  if (settings.ENV === 'sandbox') {
    const command = [require.resolve('tsx/cli'), 'watch', '--clear-screen=false'];
    const sandbox = spawn(process.execPath, [...command, 'sandbox/startSandbox.ts'], {
      stdio: ['ignore', 'inherit', 'inherit'], // the keys belong to Expo
    });
    process.once('exit', () => sandbox.kill());
  }
  spawn('expo start', { shell: true, stdio: 'inherit' }).once('exit', process.exit);
}
