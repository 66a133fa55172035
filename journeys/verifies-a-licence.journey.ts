import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'my' });

journey('an agent proves a licence by the phone in the register', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await page.getByRole('button', { name: 'Find out more' }).click();
  await page.getByRole('button', { name: 'Go to my account' }).click();
  await expect(page.frameLocator('iframe').getByText('Your account')).toBeVisible();
  const back = page.getByRole('button', { name: 'Back' });
  await expect(back).toHaveCount(1); // the page has slid in
  await back.click();
  await page.getByRole('button', { name: 'Verify now' }).click();

  await expect(page.getByRole('textbox', { name: 'Licence number' })).toHaveValue('41001');
  await page.getByRole('button', { name: 'Send code' }).click();
  await expect(page.getByText('+60 ***** *1000')).toBeVisible();
  const code = page.getByRole('textbox', { name: 'Code' });
  await code.fill('000000');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(page.getByText('The code could not be confirmed', { exact: false })).toBeVisible();
  await code.fill('123456');
  await page.getByRole('button', { name: 'Verify' }).click();

  await expect(page.getByRole('heading', { name: 'You are verified' })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('You are a verified agent')).toBeVisible();
});
