import type { Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { findListing } from '../sandbox/data/managedListings';
import { devtoolsOf, hold, read } from './hold';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** The fields that agents type in, each with the way to it. */
const main: Record<string, (page: Page) => Promise<void>> = {
  'search of leads': async (page) => {
    await tab(page, 'Leads');
    await page.getByRole('combobox', { name: 'Search leads' }).click();
    await page.getByPlaceholder('Listing or enquirer').click();
  },
  'name of a watchlist': async (page) => {
    await tab(page, 'Tools');
    await press(page, /Watchlists/);
    await press(page, 'Create watchlist');
    await page.getByRole('radio', { name: 'Sale' }).click();
    await press(page, /^Next \(\d+ listings\)/);
    await field(page, 'Name').click();
  },
  'about the agent': async (page) => {
    await tab(page, 'Tools');
    await press(page, /Mei Lin/);
    await page.getByText('Edit profile').click();
    await press(page, 'Edit: About Mei Lin');
    await page.getByPlaceholder('How do you help buyers and sellers?').click();
  },
  'search of owners': async (page) => {
    await tab(page, 'Tools');
    await press(page, /Canvasser/);
    await press(page, 'Get started');
    await press(page, 'HDB');
    await press(page, '<1 year left');
    await page.getByRole('combobox', { name: 'Anywhere in Singapore' }).click();
    await page.locator('input:not([readonly]):visible').click();
  },
  'search of a property': async (page) => {
    await tab(page, 'Tools');
    await page.getByText('Unit insights').click();
    await page.getByPlaceholder('Project, street or postal code').click();
  },
};

const text = 'a home by the sea, with a view';

/**
 * How long the app's code works for a letter, in the field that has the focus. What a browser needs
 * besides to lay out and paint the page is as much again, and no phone's.
 */
async function type(page: Page, what: string, letters = text) {
  const devtools = await devtoolsOf(page);
  await page.waitForTimeout(1000); // for what still arrives or moves
  await devtools.send('HeapProfiler.collectGarbage'); // of the way here
  const before = await read(devtools, 'ScriptDuration');
  await page.keyboard.type(letters, { delay: 40 });
  const seconds = (await read(devtools, 'ScriptDuration')) - before;
  const typed = await page.locator(':focus').inputValue();
  expect(typed.length, `${what} takes letters`).toBeGreaterThanOrEqual(letters.length);
  hold(`milliseconds of work for a letter: ${what}`, (1000 * seconds) / letters.length, 5);
}

journey('letters: login', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('User name or email').click();
  await type(page, 'login');
});

for (const [what, open] of Object.entries(main)) {
  journey(`letters: ${what}`, async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await open(page);
    await type(page, what);
  });
}

journey('letters: the older editor', async ({ page, sandbox }) => {
  const draft = findListing(sandbox.world, 24_010_037);
  draft.postedAt = draft.updatedAt = Date.now(); // the first of the drafts
  await signIn(page, sandbox);
  await page.goto('/');
  await tab(page, 'Listings');
  await press(page, 'Got it!');
  await press(page, 'Active');
  await press(page, 'Draft');
  await press(page, 'Apply');
  await page.getByText('Conway Terraces').first().waitFor();
  await button(page, 'More options').first().click();
  await page.getByText('Edit', { exact: true }).click();
  await press(page, 'Details');
  await field(page, 'Price').fill('');
  await type(page, 'price in the older editor', '4200000');
  await press(page, /^Description/);
  await page.getByRole('textbox', { name: 'Description' }).last().click();
  await type(page, 'description in the older editor');
});

journey('letters: the wizard', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await tab(page, 'Listings');
  await press(page, 'Got it!');
  await press(page, 'New listing');
  await page.getByRole('radio', { name: 'Sale', exact: true }).last().click();
  await page.getByRole('radio', { name: 'Now', exact: true }).last().click();
  await press(page, 'Next');
  await page.getByText('Search by name').click();
  await page.getByRole('dialog').getByRole('textbox').click();
  await type(page, 'search of a project');
  await page.getByRole('dialog').getByRole('textbox').fill('Holland');
  await press(page, /^Holland Grove Residences/);
  await press(page, /^Property type/);
  await page.getByRole('radio', { name: 'Condominium / Apartment', exact: true }).last().click();
  await press(page, /^Property sub-type/);
  await page.getByRole('radio', { name: 'Condominium', exact: true }).last().click();
  await press(page, 'Next');
  await press(page, 'More: Bedrooms');
  await press(page, 'More: Bathrooms');
  await field(page, 'Floor size').click();
  await type(page, 'floor size', '1200');
  await page.getByRole('radio', { name: 'Partially Furnished', exact: true }).last().click();
  await press(page, 'Next');
  await field(page, 'Selling price').click();
  await type(page, 'price', '2400000');
  await press(page, 'Next');
  for (const name of ['Reference note', 'Headline', 'Description']) {
    await field(page, name).click();
    await type(page, name.toLowerCase());
  }
});

journey.describe('at the second brand', () => {
  journey.use({ profile: 'orl' });

  journey('letters: login of the second brand', async ({ page }) => {
    await page.goto('/');
    await press(page, 'Log in');
    await page.getByLabel('Email').click();
    await type(page, 'login of the second brand');
  });

  journey('letters: search of leads at the second brand', async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/#deskora://app/pro/v2/leads');
    await page.getByRole('button', { name: 'Close', exact: true }).click(); // the tip at the listings
    await page.getByText('Search by listing or enquirer').click();
    await page.getByPlaceholder('Search by listing or enquirer').click();
    await type(page, 'search of leads at the second brand');
  });
});
