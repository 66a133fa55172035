import type { Page } from '@playwright/test';

/** By hand, as at the first visit. */
export async function logIn(page: Page, username: string, password = 'deskora') {
  await page.getByLabel('User name or email').fill(username);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}
