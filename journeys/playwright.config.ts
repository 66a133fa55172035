import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from '../scripts/findBrowser';

/** A phone's screen and touch, in the Chromium of this machine. */
export default defineConfig({
  testMatch: '*.journey.ts',
  globalSetup: './buildApp.ts',
  outputDir: '../build/journeys',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
});
