import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'an agent follows up what a watchlist has found, and ends it',
  async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByRole('button', { name: /Watchlists/ }).click();
    await page.getByRole('button', { name: /Mrs Lim/ }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Done' }).click();

    await page.getByRole('button', { name: 'Mass co-broke' }).click();
    await page.getByRole('checkbox').first().click();
    await page.getByRole('button', { name: 'Send to 1 agent' }).click();
    await expect(page.getByText(/^Contacted on/)).toBeVisible();

    await page.getByRole('button', { name: 'Manage watchlist' }).click();
    await page.getByRole('button', { name: 'Delete watchlist' }).click();
    await page.getByRole('button', { name: 'Yes' }).click();

    await expect(page.getByRole('button', { name: /Daniel/ })).toBeVisible();
    await expect(page.getByRole('button', { name: /Mrs Lim/ })).toBeHidden();
  },
);
