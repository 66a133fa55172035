import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
});

const sent = (requests: { line: string }[], path: string) =>
  requests.filter(({ line }) => line.includes(path));

journey('a new listing gets Zippon, at the second attempt', async ({ page, sandbox }) => {
  await button(page, 'Active').click();
  await button(page, 'Draft').click();
  await button(page, 'Apply').click();
  await button(page, 'Activate').nth(1).click();
  await expect(page.getByText('Up to 2.4 times more leads')).toBeVisible();

  sandbox.faults.order({ request: 'zippon/activate', status: 422, body: { status: 10_002 } });
  await button(page, 'Activate').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();

  await button(page, 'Activate').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Zippon activated')).toBeVisible();
  await expect(page.getByText('Up to 5.00 Crest credits')).toBeVisible();
  await page.getByRole('tab', { name: 'Regular' }).click();
  await button(page, 'Continue without').click();
  await expect(page.getByText(/^Zippon until/)).toBeVisible();
  expect(sent(sandbox.requests, 'zippon/activate')).toHaveLength(2);

  await button(page, 'Done').click();
  await expect(page.getByText('How was creating this listing?')).toBeVisible();
  await expect(page.getByText('100', { exact: true }).last()).toBeVisible();
});

journey('a listing is moved up from its rank', async ({ page, sandbox }) => {
  await button(page, 'Show more').first().click();
  await page.getByRole('tab', { name: 'Performance' }).click();
  await page.getByRole('button', { name: /^Rank/ }).click();
  await expect(page.getByText(/^Expected rank/)).toBeVisible();
  await button(page, 'Book Zippon for 20 ad credits').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();

  await expect(page.getByText('Zippon is running')).toBeVisible();
  expect(sent(sandbox.requests, 'zippon/activate')).toHaveLength(1);
});
