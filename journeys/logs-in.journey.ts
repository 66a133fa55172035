import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { logIn } from './logIn';
import { signIn } from './signIn';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const account = (page: Page, name: string) => page.getByRole('button', { name });

journey('an agent logs in with a second factor, and stays logged in', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'arjun@deskora.example', 'wrong');
  await expect(page.getByRole('alert')).toHaveText(/password is wrong/);

  await logIn(page, 'arjun@deskora.example');
  await page.getByRole('button', { name: 'Send by SMS' }).click();
  const code = page.getByLabel('6-digit code');
  await code.fill('654321');
  await expect(page.getByRole('alert')).toHaveText(/Wrong code/);
  await code.fill('123456');
  await expect(tab(page, 'Home')).toBeVisible();

  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  await tab(page, 'Tools').click();
  await expect(account(page, 'Arjun Nair')).toBeVisible();
});

journey('after a logout the next agent finds nothing of the last', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'mei@deskora.example');
  await tab(page, 'Leads').click();
  const leads = page.getByText(/[1-9]\d* unread/);
  const leadsOfMei = await leads.innerText();
  await tab(page, 'Tools').click();
  await account(page, 'Mei Lin Tan').click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByLabel('User name or email')).toBeEmpty();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/mei|1001/i);

  await logIn(page, 'arjun@deskora.example');
  await page.getByRole('button', { name: 'Send by email' }).click();
  await page.getByLabel('6-digit code').fill('123456');
  await tab(page, 'Tools').click();
  await expect(account(page, 'Arjun Nair')).toBeVisible();
  await expect(page.getByText('Mei Lin Tan')).toHaveCount(0);
  await tab(page, 'Leads').click();
  await expect(leads).toBeVisible();
  await expect(leads).not.toHaveText(leadsOfMei);
});

journey(
  'an expired token is renewed unseen while five requests and more wait for it',
  async ({ page, sandbox }) => {
    const sent = (status: number, line = /./) =>
      sandbox.requests.filter((request) => request.status === status && line.test(request.line));
    await signIn(page, sandbox);
    sandbox.world.tokens.expire();
    sandbox.faults.order({ request: 'refresh-token', hold: true });
    await page.goto('/');
    await expect.poll(() => sent(401).length).toBeGreaterThanOrEqual(5);

    sandbox.faults.release();

    await expect(page.getByText('My package')).toBeVisible();
    const refused = sent(401).map(({ line }) => line);
    await expect
      .poll(() => sent(200).map(({ line }) => line))
      .toEqual(expect.arrayContaining(refused));
    expect(sent(200, /refresh-token/)).toHaveLength(1);
  },
);
