import { expect, journey } from './journey';
import { logIn } from './logIn';
import { signIn } from './signIn';

journey('a link that came before the login opens after it', async ({ page, sandbox }) => {
  const article = `${sandbox.world.settings.ORIGINS['help-web']}/leads`;
  const link = `deskora://app/Web/${encodeURIComponent(article)}?link=`;
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await page.evaluate((hash) => {
    location.hash = hash;
  }, encodeURIComponent(link));

  await logIn(page, 'mei@deskora.example');

  const text = page.frameLocator('iframe').getByText('All about leads');
  await expect(text).toBeVisible();

  // Once only.
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(text).toBeHidden();
});

journey('the link that starts the app opens over the home screen', async ({ page, sandbox }) => {
  await signIn(page, sandbox);

  await page.goto(`/#${encodeURIComponent('deskora://app/Insights?link=')}`);

  await expect(page.frameLocator('iframe').getByText('Mei Lin, you have')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
