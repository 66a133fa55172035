import { expect, journey } from './journey';

journey('a link that came before the login opens after it', async ({ page, sandbox }) => {
  const article = `${sandbox.world.settings.ORIGINS['help-web']}/leads`;
  const link = `deskora://app/Web/${encodeURIComponent(article)}?link=`;
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await page.evaluate((hash) => {
    location.hash = hash;
  }, encodeURIComponent(link));

  await page.getByLabel('User name or email').fill('mei@deskora.example');
  await page.getByRole('textbox', { name: 'Password' }).fill('deskora');
  await page.getByRole('button', { name: 'Log in' }).click();

  const text = page.frameLocator('iframe').getByText('All about leads');
  await expect(text).toBeVisible();

  // Once only.
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(text).toBeHidden();
});
