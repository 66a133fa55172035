import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'owners who may sell are found, and their addresses taken along',
  async ({ page, sandbox }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await button(/Canvasser/).click();
    await button('Get started').click();

    await button('HDB').click();
    await button('<1 year left').click();
    await page.getByRole('combobox', { name: 'Anywhere in Singapore' }).click();
    await page.locator('input:not([readonly]):visible').fill('bedok');
    await button(/^Bedok.*HDB estate$/).click();
    await button('Show prospects').click();

    await expect(page.getByText(/^\d+ prospects$/)).toBeVisible();
    await expect(page.getByText(/^MOP \d+[md].* left$/).first()).toBeVisible();

    await button('Download addresses').click();
    await page.getByRole('radio', { name: 'CSV' }).click();
    const download = page.waitForEvent('download');
    await button('Download').last().click();
    expect((await download).suggestedFilename()).toMatch(/^canvasser_addresses_.*\.csv$/);
    await expect(page.getByRole('radio', { name: 'CSV' })).toBeHidden();

    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await button(/Noventa/).click();
    await expect(page.getByRole('heading', { name: 'Your modules' })).toBeVisible();
  },
);
