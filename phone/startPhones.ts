import { execFileSync, execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Sandbox } from '../sandbox/Sandbox';
import { linkedModules } from './linkedModules';
import { startPhone } from './startPhone';
import { entries, walks } from './walks';

/** In milliseconds. The machine may be busy with other tests. */
const patience = 60_000;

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

/** Starts a brand on a phone, and goes through it as an agent does. */
async function walk(platform: string, profile: keyof typeof walks, linked: Set<string>) {
  const begin = Date.now();
  const sandbox = await Sandbox.start({ profile });
  const settings = {
    ...sandbox.world.settings,
    FLAVOR: '', // internal builds begin with a page for testers
    SENTRY_DSN: 'http://key@localhost/1',
  };
  const { faults, views } = startPhone(scriptOf(platform), settings, linked);

  async function find<Found>(name: string, look: () => Found) {
    const end = Date.now() + patience;
    while (faults.length === 0 && Date.now() < end) {
      const found = look();
      if (found) return found;
      await wait(50);
    }
    const place = `${profile} on ${platform}, waiting for "${name}", shows:`;
    throw new Error([place, ...views.texts(), ...faults].join('\n'));
  }
  for (const [name, shows] of walks[profile]) {
    const view = await find(name, () => views.find(name));
    const entry = entries[name];
    if (entry) views.write(view, entry);
    else views.press(view);
    let latest = Date.now();
    await find(shows ?? `the end of ${name}`, () => {
      const isDone = shows ? views.texts().includes(shows) : name !== 'Back' || !views.has(view);
      if (!isDone && Date.now() - latest > 2_000) {
        views.press(view); // no press is taken while a sheet opens
        latest = Date.now();
      }
      return isDone;
    });
  }
  await wait(500); // for what fails a little later
  await find('the end', () => true);
  console.log(`${profile} on ${platform} went well, in ${Date.now() - begin} ms`);
}

async function startPhones() {
  for (const platform of ['android', 'ios']) {
    check(platform);
    const linked = linkedModules(platform);
    for (const profile of ['sg', 'orl'] as const) await walk(platform, profile, linked);
  }
  process.exit(); // the apps would run on
}

startPhones();
