import type { Page } from '@playwright/test';
import { findListing } from '../sandbox/data/managedListings';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey('a draft of the older kind is mended and published', async ({ page, sandbox }) => {
  const draft = findListing(sandbox.world, 24_010_037);
  draft.postedAt = draft.updatedAt = Date.now();
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'Active').click();
  await button(page, 'Draft').click();
  await button(page, 'Apply').click();
  await expect(page.getByText('Conway Terraces').first()).toBeVisible();
  await button(page, 'More options').first().click();
  await page.getByText('Edit', { exact: true }).click();

  // What is wrong keeps the agent at the step, and is not lost by a slip.
  await button(page, 'Details').click();
  const price = page.getByLabel('Price', { exact: true });
  await price.fill('');
  await button(page, 'Summary').click();
  await expect(page.getByText('Please correct the marked fields.')).toBeVisible();
  await button(page, 'Close').click();
  await page.getByText('Cancel', { exact: true }).click();
  await price.fill('4200000');
  await button(page, 'Save').first().click();
  await expect(page.getByText('Conway Terraces has been saved')).toBeVisible();
  expect(draft.price).toBe(4_200_000);

  await button(page, 'Summary').click();
  await expect(page.getByText('S$ 4,200,000')).toBeVisible();
  sandbox.faults.order({ request: 'listing/activate', delay: 300 });
  await button(page, 'Activate').dblclick();
  await expect(page.getByText('Zippon').first()).toBeVisible();
  expect(draft.status).toBe('ACT');
  expect(sandbox.requests.filter(({ line }) => line.includes('listing/activate'))).toHaveLength(1);
});
