import { features } from '../sandbox/services/features';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent looks at how a listing performed in a month', async ({ page, sandbox }) => {
  const body = { ...features, unifiedLPI: false };
  sandbox.faults.order({ request: '/features', status: 200, body, times: 9 });
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  sandbox.faults.order({ request: '/overview', status: 500 });
  await page.getByText('Performance', { exact: true }).first().click();
  await page.getByRole('button', { name: /try again/i }).click();
  await expect(page.getByText('Price change')).toBeVisible();

  await page.getByRole('button', { name: 'Past 7 days' }).click();
  await page.getByText('Past 30 days').click();
  await expect(page.getByRole('button', { name: 'Past 30 days' })).toBeVisible();
  await page.getByRole('tab', { name: 'Views' }).click();
  await expect(page.getByText('Zippon, Boost, Repost')).toBeHidden();
});
