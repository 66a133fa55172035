import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { expect, journey } from './journey';
import { signIn } from './signIn';

dayjs.extend(utc);

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** The credits above the list. */
const balance = (page: Page, credits: number) =>
  page.getByText(`${credits}`, { exact: true }).last();

/** Opens a product of the first listing. */
const openProduct = async (page: Page, product: string) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'Show more').first().click();
  const products = page.getByText('Promote this listing').locator('..');
  await products.getByText(product, { exact: true }).click();
};

// Products end by the clock of the market.
journey.use({ timezoneId: 'Asia/Singapore' });

journey.beforeEach(({ page, sandbox }) => signIn(page, sandbox));

journey('Zippon is booked for a listing, and its renewal stopped', async ({ page, sandbox }) => {
  await openProduct(page, 'Zippon');
  await page.getByRole('switch').click();
  await button(page, 'Book for 20 ad credits').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();

  await expect(page.getByText('Zippon is running')).toBeVisible();
  await expect(balance(page, 100)).toBeVisible();
  expect(sandbox.requests.filter(({ line }) => line.includes('/activate'))).toHaveLength(1);

  const products = page.getByText('Promote this listing').locator('..');
  await products.getByText('Zippon', { exact: true }).click();
  await expect(page.getByRole('switch')).toBeChecked();
  const end = dayjs().add(7, 'day').utcOffset(8).format('DD MMM YYYY');
  await expect(page.getByText(end).last()).toBeVisible();
  await page.getByRole('switch').click();
  await button(page, 'Yes, cancel it').click();
  await expect(page.getByRole('switch')).not.toBeChecked();
});

journey('a booking that the service refuses costs nothing', async ({ page, sandbox }) => {
  sandbox.faults.order({ request: '/activate', status: 422, body: { status: 10008 } });
  await openProduct(page, 'Boost');
  await button(page, 'Book for 8 ad credits').click();
  await expect(page.getByText(/We couldn't book this product/)).toBeVisible();
  await button(page, 'OK').click();

  await expect(page.getByText('Promote this listing')).toBeVisible();
  await expect(balance(page, 120)).toBeVisible();
});

journey('listings are reposted together', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'Select listings').click();
  for (const place of [0, 1]) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Repost').click();
  await button(page, 'Repost for 6 ad credits').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();

  await expect(page.getByText('2 listings reposted')).toBeVisible();
  await button(page, 'Back to my listings').click();
  await expect(balance(page, 114)).toBeVisible();
});
