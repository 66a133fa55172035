import { spawn, spawnSync } from 'node:child_process';
import { availableParallelism } from 'node:os';

const rounds = 3;

/**
 * `node scripts/run.js testBusy` runs all tests three times while as many other processes are at work as
 * the machine has processors: what waits for a fixed time fails here.
 */
export async function testBusy() {
  const others = Array.from({ length: availableParallelism() }, () =>
    spawn(process.execPath, ['-e', 'for (;;);'], { stdio: 'ignore' }),
  );
  const end = () => {
    for (const other of others) other.kill();
  };
  process.on('exit', end);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(1));

  for (let round = 1; round <= rounds && !process.exitCode; round++) {
    console.log(`Round ${round} of ${rounds}`);
    const { status } = spawnSync('npm', ['test'], { stdio: 'inherit', shell: true });
    process.exitCode = status ?? 1;
  }
  end();
}
