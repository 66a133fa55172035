import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('home tells what there is to do, and leads to it', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');

  await expect(page.getByRole('heading', { name: 'Mei Lin Tan' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^120 ad credits/ })).toBeVisible();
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
