import { defineConfig } from '@playwright/test';
import type { Fixtures } from '../journeys/journey';
import journeys from '../journeys/playwright.config';

/** The phone of the journeys, with one thing at a time on it. */
export default defineConfig<Fixtures>({
  ...journeys,
  testMatch: '*.bench.ts',
  outputDir: '../build/bench',
  use: { ...journeys.use, screenshot: 'off', isForAll: false },
  globalSetup: './buildApps.ts',
  fullyParallel: false,
  workers: 1,
  timeout: 120_000,
});
