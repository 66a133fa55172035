import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

/** Of the screen in front; those behind it keep theirs. */
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).first();
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();

journey.describe('in Malaysia', () => {
  journey.use({ profile: 'my' });

  journey('an agent finds what a project was sold for', async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await text(page, 'Kelpio').click();
    await button(page, 'Skip').click(); // the introduction

    sandbox.faults.order({ request: 'unified-search', status: 500 });
    await page.getByTestId('test-kelpio-search-input').first().click();
    await page.getByPlaceholder('City, township, project or address').fill('shah');
    await page.getByTestId('test-kelpio-search-result-CITY-0').click();
    await button(page, 'Try again').click();
    await button(page, /^Setia Alam/).click();

    await expect(text(page, 'Recorded transactions')).toBeVisible();
    await expect(text(page, '3 bedrooms')).toBeVisible();
    await button(page, /^Page 2/).click();
    const title = page.getByRole('heading', { name: 'Transactions', exact: true });
    await expect(title.filter({ visible: true })).toBeInViewport();
    await button(page, 'Bedrooms').click();
    await page.getByRole('radio', { name: '5+' }).click();
    await button(page, 'Show results').click();
    await expect(text(page, '5 bedrooms')).toBeVisible();
    await expect(text(page, '3 bedrooms')).toBeHidden();
    await expect(button(page, '5+ bedrooms')).toBeVisible();

    const download = page.waitForEvent('download');
    await button(page, 'Download as PDF').click();
    expect((await download).suggestedFilename()).toBe('kelpio-report.pdf');
    await expect(text(page, 'Your report is ready.')).toBeVisible();

    await page.getByTestId('test-kelpio-search-input').filter({ visible: true }).first().click();
    await page.getByTestId('test-kelpio-search-by-state-area').click();
    await page.getByRole('dialog').getByText('Selangor', { exact: true }).last().click();
    await button(page, 'Apply').click();
    await expect(text(page, /^10 projects/)).toBeVisible();

    await button(page, /^Kelana Parkview/).click();
    await expect(text(page, 'Kelana Parkview')).toBeVisible();
    await expect(text(page, /^Median price in Kelana Parkview/)).toBeVisible();
    await page.getByText('Commercial', { exact: true }).filter({ visible: true }).first().click();
    await expect(text(page, /^Trending projects in /)).toBeVisible();
  });
});

journey.describe('at the second brand', () => {
  journey.use({ profile: 'orl' });

  journey('an agent comes by the menu, and leaves again', async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    const behindTip = page.getByTestId('popover-backdrop');
    await button(page, 'Close').click(); // the tip at the listings
    await expect(behindTip).toHaveCount(0);
    await button(page, /menu/i).click();
    await behindTip.click({ position: { x: 5, y: 5 } }); // another, at the watchlists
    await text(page, 'Insights').click();
    await text(page, 'Kelpio').click();
    await button(page, 'Skip').click();

    await text(page, 'Industrial').click();
    await expect(text(page, /^Trending projects in /)).toBeVisible();
    await button(page, 'Back').click();
    await expect(page.getByRole('tab', { name: /Leads/ })).toBeVisible();
  });
});
