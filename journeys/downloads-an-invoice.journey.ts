import { readFile } from 'node:fs/promises';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an invoice comes from the billing page as a file', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Mei Lin Tan' }).click();
  await page.getByText('Billing and receipts').click();
  const download = page.frameLocator('iframe').getByRole('button', { name: 'Download' }).first();

  sandbox.faults.order({ request: '/receipts/9001', status: 500 });
  await download.click();
  await expect(page.getByText('Failed to download invoice. Please try again.')).toBeVisible();

  const [file] = await Promise.all([page.waitForEvent('download'), download.click()]);
  expect(file.suggestedFilename()).toBe('2026-11-0042.pdf');
  expect(await readFile(await file.path(), 'latin1')).toMatch(/^%PDF/);

  await page.frameLocator('iframe').getByRole('button', { name: 'Back to the app' }).click();
  await expect(page.getByText('Billing and receipts')).toBeVisible();
  await expect(page.locator('iframe')).toBeHidden();
});
