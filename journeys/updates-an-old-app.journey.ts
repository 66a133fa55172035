import { expect, journey } from './journey';

journey('an app that is too old can only be updated', async ({ page, sandbox }) => {
  await fetch(`${sandbox.url}/remote-config/values`, {
    method: 'POST',
    body: JSON.stringify({ app_version_v2: '"99.0.0"' }),
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Update app' }).click();

  await expect(page.getByText('Time to update')).toBeVisible();
  const username = page.getByLabel('User name or email');
  await expect(username).toBeVisible();
  await expect(username.click({ timeout: 500 })).rejects.toThrow('is inert');
});
