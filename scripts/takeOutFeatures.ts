import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/**
 * A feature is a folder and a line: a copy of the app without all those that nothing else needs has
 * to compile.
 */
const copy = mkdtempSync(join(tmpdir(), 'without-features-'));
const run = (command: string, ...args: string[]) =>
  execFileSync(command, args, { encoding: 'utf8', maxBuffer: 1e8 });

const files = run('git', 'ls-files', '--cached', '--others', '--exclude-standard', '-z')
  .split('\0')
  .filter((file) => /\.(tsx?|js|json)$/.test(file));
const code = new Map(files.map((file) => [file, readFileSync(file, 'utf8')]));

function takeOut(shell: string, alias: string) {
  const list = `apps/${shell}/src/app/features.ts`;
  const line = /^export .*\/features\/([\w-]+)\/feature';\n/gm;
  const lines = code.get(list) ?? '';
  const isNeeded = (feature: string) =>
    [...code].some(
      ([file, text]) =>
        file !== list &&
        !file.startsWith(`apps/${shell}/src/features/${feature}/`) &&
        text.includes(`${alias}/features/${feature}/`),
    );
  const leaves = [...lines.matchAll(line)]
    .map(([, feature = '']) => feature)
    .filter((feature) => !isNeeded(feature));
  if (leaves.length === 0) throw new Error(`Every feature in ${list} is needed by something else.`);

  for (const feature of leaves)
    rmSync(join(copy, `apps/${shell}/src/features/${feature}`), { recursive: true });
  const rest = lines.replace(line, (whole, feature) => (leaves.includes(feature) ? '' : whole));
  writeFileSync(join(copy, list), rest);
  console.log(`${shell} without ${leaves.join(', ')}`);
}

try {
  for (const file of files) cpSync(file, join(copy, file));
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
  takeOut('vd', '@vd');
  takeOut('orl', '@orl');
  run('npx', 'tsc', '--pretty', 'false', '--project', copy);
} catch (failure) {
  console.log(Object(failure).stdout ?? failure);
  process.exitCode = 1;
} finally {
  rmSync(copy, { recursive: true });
}
