import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('alertdialog');

/** Opens the first listing's campaign, as one who has never had one. */
journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'Show more').first().click();
  await page.getByRole('button', { name: 'Promote Get more views' }).click();
  await button(page, 'Get started').click();
});

journey('a campaign is paid once, changed and stopped', async ({ page, sandbox }) => {
  const sent = (path: string) =>
    sandbox.requests.filter(({ line }) => line.includes(path)).map(({ body }) => JSON.parse(body));

  await page.getByLabel('Duration', { exact: true }).fill('4.5');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByLabel('Duration', { exact: true }).fill('7');
  await button(page, 'Next').click();
  await expect(page.getByText('7 days', { exact: true })).toBeVisible();

  sandbox.faults.order({ request: '/campaign?', delay: 300 });
  await button(page, 'Start campaign').click();
  await dialog(page).getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(page.getByText('Your campaign has started')).toBeVisible();
  expect(sent('/campaign?')).toMatchObject([{ budget: 5, priority: 'medium', duration: 7 }]);

  await button(page, 'Edit campaign').click();
  await page.getByLabel('Duration', { exact: true }).fill('10');
  await button(page, 'Save and restart').click();
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Past campaigns (1)')).toBeVisible();
  expect(sent('/editCampaign?')).toMatchObject([{ duration: 10 }]);

  await button(page, 'Stop campaign').click();
  await dialog(page).getByRole('button', { name: 'Stop campaign' }).click();
  await expect(page.getByText('Your campaign has stopped')).toBeVisible();
  await expect(page.getByText('Promote this listing')).toBeVisible();
});

journey('a campaign that does not start can be tried again', async ({ page, sandbox }) => {
  sandbox.faults.order({ request: '/campaign?', status: 500 });
  await button(page, 'Next').click();
  for (const outcome of ['Something went wrong', 'Your campaign has started']) {
    await button(page, 'Start campaign').click();
    await dialog(page).getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText(outcome)).toBeVisible();
  }
});
