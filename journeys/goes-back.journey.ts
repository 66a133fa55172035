import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('the back button moves through the app before it leaves it', async ({ page, sandbox }) => {
  const selected = (name: string) => page.getByRole('tab', { name, selected: true });
  await signIn(page, sandbox);
  await page.goto('/');
  const group = page.getByRole('button', { name: 'Active listings' });
  await group.click();
  const sheet = page.getByText('Draft listings (6)');
  await expect(sheet).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0); // nobody gets past the sheet
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(group).toBeFocused();

  await page.getByRole('tab', { name: 'Listings' }).click();
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByText('Agent package').click();
  await page.getByText('Billing and receipts').click();
  await expect(page.frameLocator('iframe').getByText('Receipts')).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible();

  // A question has to be answered first.
  await page.getByText('Log out').click();
  await page.goBack();
  await page.getByText('Cancel').click();
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible();

  // The button of the page itself leaves nothing behind to go back to.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(selected('Tools')).toBeVisible();
  await page.goBack();
  await expect(selected('Listings')).toBeVisible();
  await page.goBack();
  await expect(selected('Home')).toBeVisible();

  // A link begins anew at its page, with the home tab below.
  await page.getByText('See how your listings perform').click();
  await expect(page.frameLocator('iframe').getByText('Insights')).toBeVisible();
  await page.goBack();
  await expect(selected('Home')).toBeVisible();
});
