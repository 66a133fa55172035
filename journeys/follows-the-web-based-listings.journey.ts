import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('the listings of the web lead on to the leads of the app', async ({ page, sandbox }) => {
  const body = { 'listing-management-v3-app': true };
  sandbox.faults.order({ request: '/agent/.*/features', status: 200, body, times: 9 });
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  const listings = page.frameLocator('iframe[title="web page"]');
  await expect(listings.getByText('Parkway Crest, 3-bedroom').first()).toBeVisible();

  await listings.getByRole('button', { name: 'Leads' }).first().click();

  await expect(page.getByRole('tab', { name: 'Leads' })).toHaveAttribute('aria-selected', 'true');
});
