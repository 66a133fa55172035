import type { Page } from '@playwright/test';
import { listingsOf } from '../sandbox/data/listings';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const choose = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).last().click();
const enter = (page: Page, label: string, text: string) =>
  page.getByLabel(label, { exact: true }).last().fill(text);
const next = (page: Page) => press(page, 'Next');

const headline = 'Quiet corner unit with a view';
const description = Array(5).fill('Bright rooms close to the park.').join(' ');

/** Describes a flat that is for sale, up to its texts. */
async function describe(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await press(page, 'Got it!');
  await press(page, 'New listing');

  await choose(page, 'Sale');
  await choose(page, 'Now');
  await next(page);

  await page.getByText('Search by name').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Holland');
  await page.getByRole('button', { name: /^Holland Grove Residences/ }).click();
  await page.getByRole('button', { name: /^Property type/ }).click();
  await choose(page, 'Condominium / Apartment');
  await page.getByRole('button', { name: /^Property sub-type/ }).click();
  await choose(page, 'Condominium');
  await next(page);

  await press(page, 'More: Bedrooms');
  await press(page, 'More: Bathrooms');
  await enter(page, 'Floor size', '1200');
  await choose(page, 'Partially Furnished');
  await next(page);

  await enter(page, 'Selling price', '2400000');
  await next(page);
}

async function writeTexts(page: Page) {
  await enter(page, 'Reference note', 'Keys with the owner');
  await enter(page, 'Headline', headline);
  await enter(page, 'Description', description);
}

journey.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

journey('a listing is created, and waits among the drafts', async ({ page }) => {
  await describe(page);
  await enter(page, 'Reference note', 'Keys with the owner');
  await press(page, 'Back');
  await expect(page.getByLabel('Selling price', { exact: true }).last()).toHaveValue('2,400,000');
  await next(page);
  await expect(page.getByLabel('Reference note', { exact: true })).toHaveValue(
    'Keys with the owner',
  );
  await writeTexts(page);
  await next(page);
  await expect(page.getByText('Photos', { exact: true })).toBeVisible();

  await press(page, 'Save and exit');
  await press(page, 'Active');
  await page.getByText('Draft', { exact: true }).last().click();
  await press(page, 'Apply');
  await expect(page.getByText('S$ 2,400,000')).toBeVisible();
});

journey('what was entered outlives a lost network', async ({ page, sandbox }) => {
  await describe(page);
  await page.context().setOffline(true);
  await writeTexts(page);
  await next(page);
  await expect(page.getByText(/could not be checked/).first()).toBeVisible();

  await page.context().setOffline(false);
  sandbox.faults.order({ request: 'POST /listings-wrapper/v1/listings', status: 503 });
  const before = listingsOf(sandbox.world).length;
  await next(page);
  await expect(page.getByText(/Your listing could not be saved/).last()).toBeVisible();
  await expect(page.getByLabel('Headline', { exact: true }).last()).toHaveValue(headline);

  await next(page);
  await expect(page.getByText('Photos', { exact: true })).toBeVisible();
  expect(listingsOf(sandbox.world).slice(before)).toEqual([
    expect.objectContaining({ name: 'Holland Grove Residences', price: 2_400_000 }),
  ]);
});
