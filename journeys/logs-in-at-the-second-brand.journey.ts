import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

async function logIn(page: Page, email: string, password = 'deskora') {
  await page.getByLabel('Email').fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).last().click();
}

journey('an agent logs in, and finds the report on their listings', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
  await logIn(page, 'farah@deskora.example', 'wrong');
  await expect(page.getByText('The email address or the password is wrong.')).toBeInViewport();
  await logIn(page, 'farah@deskora.example');

  await page.getByRole('button', { name: 'Close', exact: true }).click(); // the tip at the listings
  await page.getByRole('button', { name: 'menu' }).click();
  await page.getByRole('button', { name: 'Try it now' }).click();
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('button', { name: 'menu' }).click();
  await page.getByRole('button', { name: 'Insights' }).click();
  await page.getByRole('button', { name: 'Listing report' }).click();
  await expect(page.getByText('Gurney Bay Residence').first()).toBeVisible();

  // The next visit begins where this one would have gone on.
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(4);
  await page.getByRole('button', { name: 'Not now' }).click(); // nobody allowed notifications
  await page.goto('/#deskora://app/profile');
  await expect(page.frameLocator('iframe').getByText('farah@deskora.example')).toBeVisible();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'YES' }).click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});

journey('who is no agent is told so, and can log in as another', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
  await logIn(page, 'divya@deskora.example');

  await expect(page.getByText(/Your account has no access/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Log in' }).click();
  await logIn(page, 'farah@deskora.example');
  await expect(page.getByRole('tab')).toHaveCount(4);
});

journey('who was here before is in while all services are silent', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(4);

  sandbox.faults.order({ request: 'graphql|my-pro-|newest', times: 99, hold: true });
  await page.reload();
  const login = page.getByRole('button', { name: 'Log in' });
  await expect(page.getByRole('tab').or(login)).toHaveCount(4);

  sandbox.faults.clear();
  await expect(page.getByText('Aisyah Rahman')).toBeVisible();
});

journey('an app that is too old can only be updated', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.request.post(`${sandbox.url}/orlenta-assets`, { data: { android: '99.0' } });

  await page.goto('/');

  await expect(page.getByRole('button', { name: 'Update' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});
