import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('what the network kept back is there after another try', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  sandbox.faults.order({ request: 'GET /listings-wrapper', hold: true });
  await page.goto('/');
  await expect(page.getByText('Deskora')).toBeVisible();

  await page.context().setOffline(true);
  sandbox.faults.release();
  await expect(page.getByText('There seems to be a problem with your connection.')).toBeVisible();

  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Agent 1001')).toBeVisible();
});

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
  await expect(page.getByText('Deskora')).toBeVisible();
});
