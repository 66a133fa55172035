import type { Page } from '@playwright/test';
import { receiveLead } from '../sandbox/data/leads';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const cards = (page: Page) => button(page, /^Contact /);

journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Leads' }).click();
  await expect(cards(page).first()).toBeVisible();
});

journey('leads are found by their listing and by their enquirer', async ({ page }) => {
  const search = page.getByRole('combobox', { name: 'Search leads' });
  const text = page.getByPlaceholder('Listing or enquirer');

  await search.click();
  await text.fill('bedok');
  await button(page, /^114 Bedok North Street 2.*Active$/).click();
  await expect(page.getByText(/^\d+ results$/)).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
  await expect(button(page, /114 Bedok North Street 2/)).toHaveCount(await cards(page).count());

  await button(page, 'Clear').click();
  await search.click();
  await page.getByRole('tab', { name: 'Enquirer' }).click();
  await text.fill('nurul tan');
  await button(page, /^Nurul Tan/).click();
  await expect(button(page, 'Contact Nurul Tan').first()).toBeVisible();
  await expect(cards(page)).toHaveCount(await button(page, 'Contact Nurul Tan').count());
});

journey('a new lead moves nothing that is read, and is answered', async ({ page, sandbox }) => {
  const opened: string[] = [];
  await page.exposeFunction('noteAddress', (address: string) => opened.push(address));
  await page.evaluate('window.open = (address) => void noteAddress(address)');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 500);
  const read = button(page, /^Unread Jun Hao Ho/).first();
  await expect(read).toBeInViewport();
  await page.waitForTimeout(500); // until the list rests
  const place = await read.boundingBox();

  receiveLead(sandbox.world, { consumerName: 'Hana Suwan', consumerMobile: '+65 9123 4567' });
  await expect(button(page, 'New lead')).toBeVisible();
  expect(await read.boundingBox()).toEqual(place);

  await button(page, 'New lead').click();
  await button(page, 'Contact Hana Suwan').click();
  await button(page, 'Call').click();
  await expect(button(page, /^Hana Suwan.*Contacted/)).toBeVisible();
  expect(opened).toEqual(['tel:+6591234567']);
});
