import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('a start that lacks a part of the app can be tried again', async ({ page }) => {
  const shell = /VandeloApp-/;
  await page.route(shell, (route) => route.abort());
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  await page.unroute(shell);
  await retry.click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});

journey(
  'the start waits for no answer, and the network may go meanwhile',
  async ({ page, sandbox }) => {
    sandbox.faults.order({ request: '', hold: true, times: 99 });
    await page.goto('/');
    const logIn = page.getByRole('button', { name: 'Log in' });
    await expect(logIn).toBeVisible();

    await page.context().setOffline(true);
    sandbox.faults.release();

    await expect(page.getByText('You are offline')).toBeVisible();
    await expect(logIn).toBeVisible();
  },
);

journey(
  'a page that was opened offline loads when the network is back',
  async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByRole('button', { name: 'Mei Lin Tan' }).click();
    const menuItem = page.getByText('Billing and receipts');
    const billing = page.frameLocator('iframe');
    await menuItem.click();
    await billing.getByRole('button', { name: 'Back to the app' }).click();

    await page.context().setOffline(true);
    await menuItem.click();
    await expect(page.getByText('Something went wrong')).toBeVisible();

    await page.context().setOffline(false);
    await expect(billing.getByText('Receipts')).toBeVisible();
  },
);
