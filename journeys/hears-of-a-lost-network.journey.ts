import { creditsOf } from '../sandbox/data/credits';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent who is offline is told so, and still gets around', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  const home = page.getByRole('tab', { name: 'Home' });
  await expect(home).toBeVisible();

  await page.context().setOffline(true);
  const message = page.getByText('You are offline');
  await expect(message).toBeVisible();
  await home.click(); // fails when something covers the tabs

  await page.context().setOffline(false);
  await expect(message).toBeHidden();
  creditsOf(sandbox.world).ad = 77; // spent on another device meanwhile
  await expect(page.getByText('You are online again.')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('You are online again.')).toBeHidden();
  await expect(page.getByText('77', { exact: true }).first()).toBeVisible();
});
