import { execFileSync, execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { readSettings } from '../settings/readSettings';
import { linkedModules } from './linkedModules';
import { startPhone } from './startPhone';

const folder = 'build/bundles';
// Without bytecode, which Node.js could not run.
const options = `--platform android --platform ios --no-minify --no-bytecode --output-dir ${folder}`;
// With a profile the bundle would hold the app of one brand alone.
const env = { ...process.env, BUILD_PROFILE: '' };
execSync(`npx expo export ${options}`, { env, stdio: 'inherit' });
const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
const scriptOf = (platform: string) => join(folder, fileMetadata[platform].bundle);

/** The compiler of the phones' script engine refuses what that cannot run. */
function check(platform: string) {
  const system = { darwin: 'osx', win32: 'win64' }[process.platform as string] ?? 'linux64';
  const compiler = `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`;
  const task = ['-w', '-dump-transformed-ast', scriptOf(platform)];
  execFileSync(compiler, task, { stdio: ['ignore', 'ignore', 'inherit'] });
}

/** Starts a brand on a phone, up to the page on which agents log in. */
async function start(platform: string, profile: string, linked: Set<string>) {
  const begin = Date.now();
  const settings = readSettings({
    BUILD_PROFILE: profile,
    FLAVOR: '', // internal builds begin with a page for testers
    SENTRY_DSN: 'http://key@localhost/1',
  });
  const { faults, texts } = startPhone(scriptOf(platform), settings, linked);
  const isReady = () => texts().includes('Log in');
  while (!isReady() && faults.length === 0 && Date.now() < begin + 20_000) await wait(50);
  const time = Date.now() - begin;
  await wait(500); // for what fails a little later
  if (faults.length > 0 || !isReady()) {
    throw new Error([`${profile} on ${platform} shows:`, ...texts(), ...faults].join('\n'));
  }
  console.log(`${profile} on ${platform} can be logged in to after ${time} ms`);
}

async function startPhones() {
  for (const platform of ['android', 'ios']) {
    check(platform);
    const linked = linkedModules(platform);
    for (const profile of ['sg', 'orl']) await start(platform, profile, linked);
  }
  process.exit(); // the apps would run on
}

startPhones();
