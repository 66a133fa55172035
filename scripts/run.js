const { execSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * `node scripts/run.js start` runs the function `start` of start.ts. It needs nothing but Node.js:
 * what the script stands on is installed first, if it is missing or has changed.
 */
const root = join(__dirname, '..');
const read = (/** @type {string} */ file) => JSON.parse(readFileSync(join(root, file), 'utf8'));

function isInstalled() {
  if (!existsSync(join(root, 'node_modules/.package-lock.json'))) return false;
  const installed = read('node_modules/.package-lock.json').packages;
  return Object.entries(read('package-lock.json').packages).every(
    ([path, { version, optional, peer }]) =>
      path === '' || optional || peer || installed[path]?.version === version,
  );
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Deskora needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  process.exit(1);
}

process.chdir(root);
if (!isInstalled()) {
  console.log('Installing packages ...');
  const command = existsSync('node_modules') ? 'install' : 'ci';
  execSync(`npm ${command} --no-audit --no-fund --loglevel=error`, { stdio: 'inherit' });
}
if (existsSync('.env')) process.loadEnvFile('.env');
require('tsx/cjs');
const name = process.argv[2] ?? '';
require(`./${name}.ts`)
  [name]()
  .catch((/** @type {Error} */ { name: kind, message, stack }) => {
    // What a script refuses is said in words; a fault also says where it happened.
    console.error(kind === 'Error' ? message : stack);
    process.exit(1);
  });
