import { expect, journey } from './journey';

journey('a start without network can be tried again', async ({ page, sandbox }) => {
  sandbox.faults.order({ request: 'GET /flags', hold: true });
  await page.goto('/');
  await expect.poll(() => sandbox.requests).toHaveLength(1);

  await page.context().setOffline(true);
  sandbox.faults.release();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  await page.context().setOffline(false);
  await retry.click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});
