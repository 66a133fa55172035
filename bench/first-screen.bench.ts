import type { Browser } from '@playwright/test';
import { journey } from '../journeys/journey';
import { serveApp } from '../scripts/serveApp';
import { builds } from './buildApps';
import { compare } from './compare';

/** Opens a page as on a phone that never saw it, until its first screen stands. */
async function open(browser: Browser, url: string) {
  const page = await browser.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    () => document.getElementById('root')?.textContent && performance.now(),
  );
  const time = Number(await shown.jsonValue());
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ initiatorType }) => initiatorType === 'script')
      .map(({ decodedBodySize }) => decodedBodySize),
  );
  await page.close();
  return { time, size: scripts.reduce((sum, size) => sum + size, 0) / 1024 };
}

journey('first usable screen', async ({ browser, sandbox }) => {
  const { settings } = sandbox.world;
  const app = await serveApp(settings, { folder: builds.app });
  const blank = await serveApp(settings, { folder: builds.blank });

  await compare('first usable screen', {
    unit: 'ms',
    app: async () => (await open(browser, app.url)).time,
    blank: async () => (await open(browser, blank.url)).time,
    goal: 2,
  });
  await compare('its scripts', {
    unit: 'KB',
    app: async () => (await open(browser, app.url)).size,
    blank: async () => (await open(browser, blank.url)).size,
  });
  await Promise.all([app.close(), blank.close()]);
});
