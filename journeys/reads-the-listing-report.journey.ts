import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true });

async function openReport(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await text(page, 'Listing performance').click();
}

journey(
  'an agent compares the listings of a district and looks into one',
  async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await openReport(page);

    await text(page, 'Most Recent').click();
    await page.getByRole('radio', { name: 'Most Views' }).click();
    await page.getByRole('combobox').click();
    await page.getByPlaceholder('Search anywhere').fill('novena');
    await text(page, 'District').click();
    const heading = text(page, /^Listings in .*Novena/);
    await expect(heading).toBeVisible();

    const download = page.waitForEvent('download');
    await text(page, 'Export to Excel').click();
    expect((await download).suggestedFilename()).toMatch(/^listing_overview_.*\.csv$/);

    await page
      .getByTestId(/^performance-listing-card-/)
      .first()
      .click();
    await text(page, 'View Performance Insights').click();
    await expect(heading).toBeHidden();
    await text(page, 'Explore insights').click();
    await page.getByRole('button', { name: 'Close', exact: true }).click(); // the tour
    await page.getByRole('button', { name: 'Back', exact: true }).first().click();
    await expect(heading).toBeVisible();
  },
);

journey(
  'an agent hears that the report, and then its file, could not be had',
  async ({ page, sandbox }) => {
    const request = '/listings/performance';
    sandbox.faults.order({ request, status: 500 });
    await signIn(page, sandbox);
    await openReport(page);

    await text(page, 'Retry').click();
    await expect(text(page, /^Showing \d+ results$/)).toBeVisible();

    sandbox.faults.order({ request, status: 500 });
    await text(page, 'Export to Excel').click();
    await expect(text(page, /^Something went wrong while exporting/)).toBeVisible();
  },
);
