import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from '../scripts/findBrowser';
import type { Fixtures } from './journey';

/** What agents live on: it is also played against services that say the same in another way. */
const mainRoads = [
  'answers-a-lead',
  'begins-the-day',
  'finds-leads',
  'hears-of-enquiries',
  'keeps-the-listings',
  'posts-a-listing',
  'promotes-a-listing',
].map((name) => `${name}.journey.ts`);

/** `DIALECT=numbers npm run journeys` plays all of them so. */
const { DIALECT } = process.env;

/** A phone's screen and touch, in the Chromium of this machine. */
export default defineConfig<Fixtures>({
  testMatch: '*.journey.ts',
  globalSetup: './buildApp.ts',
  outputDir: '../build/journeys',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  projects: DIALECT
    ? [{ name: DIALECT, use: { dialect: DIALECT as Fixtures['dialect'] } }]
    : [
        { name: 'usual' },
        { name: 'numbers', testMatch: mainRoads, use: { dialect: 'numbers' } },
        { name: 'texts', testMatch: mainRoads, use: { dialect: 'texts' } },
        { name: 'codes', testMatch: mainRoads, use: { dialect: 'codes' } },
      ],
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
});
