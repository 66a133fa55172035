/*
 * Measures how soon the app and a blank app can be used, and how much script they load. Every
 * figure comes from open, which takes a new page with empty storage and cache, and closes it
 * afterwards.
 */
import type { Browser, Page } from '@playwright/test';
import { journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { serveApp } from '../scripts/serveApp';
import { blankBuild } from './buildApps';
import { compare } from './compare';

type Prepare = (page: Page) => Promise<void>;

const anyControl = 'input, button, [role=button]';

/** Opens a page as on a phone that never saw it, until there is something to press or to fill in. */
async function open(browser: Browser, url = '', control = anyControl, prepare?: Prepare) {
  const page = await browser.newPage();
  await prepare?.(page);
  // Returns as soon as the reply begins, so that the wait below does not start late.
  await page.goto(url, { waitUntil: 'commit' });
  const usable = await page.waitForFunction((wanted) => {
    // Without :is, #root would apply only to the first selector of the list.
    const found = document.querySelector(`#root :is(${wanted})`);
    // The clock starts with the navigation, so its reading is already the time taken.
    return found?.checkVisibility() && performance.now();
  }, control);
  const time = Number(await usable.jsonValue());
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ decodedBodySize }) => decodedBodySize),
  );
  await page.close();
  return { time, size: scripts.reduce((sum, size) => sum + size, 0) / 1024 };
}

journey('first usable screen', async ({ browser, baseURL, sandbox }) => {
  const blank = await serveApp(blankBuild(), sandbox.world.settings);

  await compare('first usable screen', {
    unit: 'ms',
    app: async () => (await open(browser, baseURL)).time,
    blank: async () => (await open(browser, blank.url)).time,
  });
  await compare('tabs of a stored session', {
    unit: 'ms',
    // Signs in before the page is opened, so that the session is there from the first script on.
    app: async () =>
      (await open(browser, baseURL, '[role=tab]', (page) => signIn(page, sandbox))).time,
    blank: async () => (await open(browser, blank.url)).time,
  });
  await compare('its scripts', {
    unit: 'KB',
    app: async () => (await open(browser, baseURL)).size,
    blank: async () => (await open(browser, blank.url)).size,
  });
  await blank.close();
});
