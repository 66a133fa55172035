import type { Browser } from '@playwright/test';
import { journey } from '../journeys/journey';
import { serveApp } from '../scripts/serveApp';
import { blankBuild } from './buildApps';
import { compare } from './compare';

/** Opens a page as on a phone that never saw it, until there is something to press or to fill in. */
async function open(browser: Browser, url = '') {
  const page = await browser.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const usable = await page.waitForFunction(() => {
    const control = document.querySelector('#root :is(input, button, [role=button])');
    return control?.checkVisibility() && performance.now();
  });
  const time = Number(await usable.jsonValue());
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

journey('first usable screen', async ({ browser, baseURL, sandbox }) => {
  const blank = await serveApp(blankBuild, sandbox.world.settings);

  await compare('first usable screen', {
    unit: 'ms',
    app: async () => (await open(browser, baseURL)).time,
    blank: async () => (await open(browser, blank.url)).time,
    goal: 2,
  });
  await compare('its scripts', {
    unit: 'KB',
    app: async () => (await open(browser, baseURL)).size,
    blank: async () => (await open(browser, blank.url)).size,
  });
  await blank.close();
});
