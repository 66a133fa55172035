import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/Sandbox';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'my' });

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** What was saved of the listing so far. */
const saves = ({ requests }: Sandbox) =>
  requests
    .filter(({ line }) => line.startsWith('PATCH /listings-wrapper/v1/listings/'))
    .map(({ body }) => JSON.parse(body));

async function edit(page: Page) {
  await page.getByRole('button', { name: 'More options' }).first().click();
  await page.getByText('Edit', { exact: true }).click();
  await expect(page.getByText('Rooms', { exact: true })).toBeVisible();
}

journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await press(page, 'Got it!');
});

journey('a listing that was only looked at stays as it is', async ({ page, sandbox }) => {
  await edit(page);
  for (const sight of ['Rental price a month', 'Headline', 'Photos']) {
    await press(page, 'Next');
    await expect(page.getByText(sight, { exact: true }).last()).toBeVisible();
  }
  await press(page, 'Save and exit');
  await expect(page.getByRole('tab', { name: 'Listings' })).toBeVisible();
  expect(saves(sandbox)).toEqual([]);
});

journey('a new price goes online when the agent says so, and alone', async ({ page, sandbox }) => {
  const enterPrice = async () => {
    await edit(page);
    await press(page, 'Next');
    await page.getByLabel('Rental price a month', { exact: true }).fill('4500');
  };
  await enterPrice();
  await press(page, 'Save and exit');
  await press(page, 'Leave without saving');
  await expect(page.getByText('RM 4,800 / month')).toBeVisible();
  expect(saves(sandbox)).toEqual([]);

  await enterPrice();
  await page.goBack();
  await page.goBack();
  await press(page, 'Save and leave');
  await expect(page.getByText('Your listing is saved')).toBeVisible();
  await expect(page.getByText('RM 4,500 / month')).toBeVisible();
  expect(saves(sandbox)).toEqual([{ price: expect.objectContaining({ value: 4500 }) }]);
});
