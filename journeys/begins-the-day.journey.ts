import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('home tells what there is to do, and leads to it', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');

  await expect(page.getByRole('heading', { name: 'Mei Lin Tan' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^120 ad credits(?! ad credits)/ })).toBeVisible();
  await page.getByText('Drafts').click();

  await expect(page.getByRole('tab', { name: 'Listings' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByText('6 listings')).toBeVisible();
});

journey('a home that could not be loaded can be tried again', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  sandbox.faults.order({ request: 'mobile-bff/v1', status: 503, times: 9 });
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  sandbox.faults.clear();
  await retry.click();
  await expect(page.getByRole('heading', { name: 'My listings' })).toBeVisible();
  await expect(retry).toBeHidden();
});

journey(
  'what depends on switches that come late is not opened in its old form',
  async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    const request = 'agent/1001/features';
    sandbox.faults.order({ request, status: 503 });
    sandbox.faults.order({ request, hold: true });
    await page.goto('/');
    await page.getByRole('tab', { name: 'Listings' }).click();
    await sandbox.faults.whenHeld();
    await page.getByRole('button', { name: 'New listing' }).click();

    sandbox.faults.release();
    await expect(page.getByRole('radio', { name: 'Sale', exact: true })).toBeVisible();
  },
);

journey.describe('in Malaysia', () => {
  journey.use({ profile: 'my' });

  journey('the tools of the last visit are there at once', async ({ page, sandbox }) => {
    const kelpio = page.getByText('Kelpio', { exact: true });
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await expect(kelpio).toBeVisible();

    sandbox.faults.order({
      request: 'kelpio/1001/entitlements|1001/features',
      hold: true,
      times: 9,
    });
    await page.reload();
    await page.getByRole('tab', { name: 'Tools' }).click();
    await expect(kelpio).toBeVisible();
  });
});
