import { features } from '../sandbox/services/features';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'an agent looks at how a listing performed in a month, and lowers its price',
  async ({ page, sandbox }) => {
    const body = { ...features, unifiedLPI: false };
    sandbox.faults.order({ request: '/features', status: 200, body, times: 9 });
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Listings' }).click();
    await page.getByRole('button', { name: 'Got it!' }).click();
    sandbox.faults.order({ request: '/overview', status: 500 });
    await page.getByText('Performance', { exact: true }).first().click();
    await page.getByRole('button', { name: /try again/i }).click();
    for (const step of [1, 2, 3, 4]) {
      const mark = page.getByTestId('coach-mark').filter({ hasText: `${step} of 4` });
      await mark.getByText(/^(Next|Got it)$/).click();
    }

    await page.getByRole('button', { name: 'Past 7 days' }).click();
    await page.getByText('Past 30 days').click();
    await expect(page.getByRole('button', { name: 'Past 30 days' })).toBeVisible();

    await page.getByRole('button', { name: 'Adjust price' }).click();
    for (const price of ['5', '2900000']) {
      await page.getByLabel('Asking price').fill(price);
      await page.getByRole('button', { name: 'Review' }).click();
      await page.getByRole('button', { name: 'Update price' }).click();
    }
    await expect(page.getByText('The price of your listing is now S$ 2,900,000.')).toBeVisible();
    await expect(page.getByText('Your listing is well priced within 1 km')).toBeVisible();
    await page.getByRole('tab', { name: 'Views' }).click();
    await expect(page.getByText('Zippon, Boost, Repost')).toBeHidden();
  },
);
