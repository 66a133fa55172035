import { profilesOf } from '../sandbox/data/agentProfiles';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent makes the most of the profile', async ({ page, sandbox }) => {
  const saved = () => profilesOf(sandbox.world).get(1001);
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: /Mei Lin/ }).click();
  await page.getByText('Edit profile').click();

  // The pitch to sellers: AI writes it, and it is not lost when it cannot be saved.
  await page.getByRole('button', { name: 'Write with AI' }).click();
  await expect(page.getByTestId('seller-pitch-input')).toHaveValue(/^Selling soon/);
  sandbox.faults.order({ request: 'PATCH .*/vendaro', status: 503 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Your changes could not be saved')).toBeVisible();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  expect(saved()?.sellerPitch.sellerProfileText).toMatch(/^Selling soon/);

  // Another review in front, after a page that did not load.
  sandbox.faults.order({ request: 'GET .*/reviews', status: 503 });
  await page.getByRole('button', { name: 'Edit: Featured review' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('radio', { name: 'Patient and honest' }).first().click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByTestId('featured-review')).toContainText('Patient and honest');

  // One more region, and a look at the listings on the map.
  await page.getByRole('button', { name: 'Edit: Regions' }).click();
  await page.getByRole('checkbox', { name: /^North/ }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('View 2 more')).toBeVisible();
  expect(saved()?.regions).toContain('I');

  await expect(page.getByText('Sale(14)')).toBeVisible();
  await page.getByRole('button', { name: 'Open the map' }).click();
  await page.getByRole('button', { name: '8 listings' }).last().click();
  await page.getByRole('button', { name: 'Close the map' }).click();
  await expect(page.getByText('Sale(11)')).toBeVisible();
  await page.getByText('In the area of the map').click();
  await page.getByRole('radio', { name: 'All regions' }).click();
  await expect(page.getByText('Sale(14)')).toBeVisible();
});
