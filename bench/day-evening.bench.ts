import type { CDPSession, Page } from '@playwright/test';
import { journey } from '../journeys/journey';
import { logIn } from '../journeys/logIn';
import config from '../journeys/playwright.config';
import { signIn } from '../journeys/signIn';
import { devtoolsOf, hold, read } from './hold';

const { launchOptions } = config.use ?? {};

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();

// As phones do it: machine code that a browser makes of what runs often would count as growth.
journey.use({
  launchOptions: { ...launchOptions, args: ['--js-flags=--no-opt --no-maglev --no-sparkplug'] },
});

/** What the page holds once everything that can go has gone. */
async function measure(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  return { heap: await read(devtools, 'JSHeapUsedSize'), nodes: await read(devtools, 'Nodes') };
}

/** Lives a while, and holds the page to what it held before. */
async function live(page: Page, what: string, times: number, act: () => Promise<void>) {
  const devtools = await devtoolsOf(page);
  const rest = () => page.waitForTimeout(2000);
  for (let count = 0; count < times / 10; count++) await act();
  await rest();
  const morning = await measure(devtools);
  for (let count = 0; count < times; count++) await act();
  await rest();
  const evening = await measure(devtools);
  hold(`nodes more after ${what}`, evening.nodes - morning.nodes, 20);
  hold(`percent more memory after ${what}`, 100 * (evening.heap / morning.heap - 1), 5);
}

journey('100 rounds leave nothing behind', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await tab(page, 'Listings');
  await press(page, 'Got it!');
  await live(page, '100 rounds', 100, async () => {
    for (const name of ['Leads', 'Tools', 'Listings', 'Home']) {
      await tab(page, name);
      await page.waitForTimeout(20);
    }
  });
});

journey('10 logins leave nothing behind', async ({ page }) => {
  await page.goto('/');
  await live(page, '10 logins', 10, async () => {
    await logIn(page, 'mei@deskora.example');
    await tab(page, 'Listings');
    await tab(page, 'Leads');
    await tab(page, 'Tools');
    await press(page, /Mei Lin Tan/);
    await press(page, 'Log out');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
    await page.getByLabel('User name or email').waitFor();
  });
});
