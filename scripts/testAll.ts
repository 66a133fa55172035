import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { totalmem } from 'node:os';
import { text } from 'node:stream/consumers';
import { findBrowser } from './findBrowser';
import { installBrowser } from './installBrowser';

type Step = [name: string, command: string];

/** The steps of a row follow each other; rows run side by side. */
const rows: Step[][] = [
  [
    ['browser bundle', 'npm run build:web'],
    ['journeys', 'playwright test --config journeys'],
  ],
  [['specimen page', 'tsx specimen/photograph.ts']],
  [['unit tests', 'jest --ci --maxWorkers=50%']],
  [['phone bundles', 'expo export --platform android --platform ios --output-dir build/phones']],
  [['lint', 'biome check --error-on-warnings']],
  [['types', 'tsc']],
  [['phone projects', 'tsx scripts/generatePhoneProjects.ts']],
];

/** A row may take as much memory. */
const share = 4e9;

const total = { passed: 0, failed: 0 };

/** What a test runner says of its tests; any other step is one test. */
function count(output: string, isGood: boolean) {
  const said = (word: string) =>
    Number(new RegExp(`^(?:Tests: .*| +)\\b(\\d+) ${word}`, 'm').exec(output)?.[1] ?? 0);
  const [passed, failed] = [said('passed'), said('failed')];
  return isGood ? { passed: passed || 1, failed } : { passed, failed: failed || 1 };
}

async function run([name, command]: Step) {
  const start = Date.now();
  const child = spawn(`${command} 2>&1`, {
    shell: true,
    env: { ...process.env, CI: 'true', EXPO_OFFLINE: '1', CHROMIUM: findBrowser() },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [output, [code]] = await Promise.all([text(child.stdout), once(child, 'close')]);
  const isGood = code === 0;
  const { passed, failed } = count(output, isGood);
  total.passed += passed;
  total.failed += failed;
  const time = `${Math.round((Date.now() - start) / 1000)} s`.padStart(6);
  console.log(`${isGood ? 'passed' : 'FAILED'} ${time}  ${name}`);
  if (!isGood) console.log(output);
  return isGood;
}

async function runRows() {
  for (let row = rows.shift(); row; row = rows.shift()) {
    for (const step of row) if (!(await run(step))) break;
  }
}

export async function testAll() {
  installBrowser();
  const width = Math.max(1, Math.floor(totalmem() / share));
  await Promise.all(Array.from({ length: width }, runRows));
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}
