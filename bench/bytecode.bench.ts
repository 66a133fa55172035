import { execSync } from 'node:child_process';
import { readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { test } from '@playwright/test';
import { hold } from './hold';

/** What a phone loads with an update, in bytes. */
function weigh(name: string, env: object) {
  const folder = join(process.env.APP_BUILD ?? '', name);
  execSync(`npx expo export --platform android --output-dir ${folder}`, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  return statSync(join(folder, fileMetadata.android.bundle)).size;
}

test('an update is no event', () => {
  test.setTimeout(900_000);
  const blank = weigh('blank-phone', {
    EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/metro.config.js'),
  });
  for (const brand of ['sg', 'orl']) {
    const size = weigh(`phone-${brand}`, { BUILD_PROFILE: brand });
    console.log(`${brand}: ${(size / 1e6).toFixed(1)} MB of bytecode`);
    hold(`${brand}: times the bytecode of a blank app`, size / blank, 11);
  }
});
