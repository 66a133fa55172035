import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { logIn } from './logIn';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first();
const press = (page: Page, name: string | RegExp) => button(page, name).click();

const actions: [action: string, begin: (page: Page) => Promise<void>, end: string][] = [
  [
    'a product is booked',
    async (page) => {
      await page.getByRole('tab', { name: 'Listings' }).click();
      await press(page, 'Got it!');
      await press(page, 'Show more');
      const products = page.getByText('Promote this listing').locator('..');
      await products.getByText('Boost', { exact: true }).click();
    },
    'Book for 8 ad credits',
  ],
  [
    'the profile is edited',
    async (page) => {
      await page.getByRole('tab', { name: 'Tools' }).click();
      await press(page, /Mei Lin/);
      await page.getByText('Edit profile').click();
      await press(page, 'Write with AI');
      await expect(page.getByTestId('seller-pitch-input')).toHaveValue(/^Selling soon/);
    },
    'Save',
  ],
];

for (const [action, begin, end] of actions) {
  journey(`a login that ends while ${action} leads to the login`, async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await begin(page);
    await expect(button(page, end)).toBeEnabled();
    sandbox.faults.order({ request: 'refresh-token', status: 401, times: 9 });
    sandbox.world.tokens.expire();

    await press(page, end);

    await expect(page.getByText('Your login has ended. Please log in again.')).toBeVisible();
    await expect(page.getByRole('textbox', { name: 'User name or email' })).toBeVisible();
  });
}

journey('no question of an agent waits for the next one', async ({ page, sandbox }) => {
  const question = page.getByRole('alertdialog');
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await press(page, 'Got it!');
  await press(page, 'More options');
  await page.getByText('Deactivate', { exact: true }).last().click();
  await expect(question).toBeVisible();

  sandbox.faults.order({ request: 'refresh-token', status: 401, times: 9 });
  sandbox.world.tokens.expire();
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect(page.getByText('Your login has ended. Please log in again.')).toBeVisible();
  await expect(question).toBeHidden();

  sandbox.faults.clear();
  await logIn(page, 'arjun@deskora.example');
  await press(page, /^Send by email/);
  await page.getByLabel('6-digit code').fill('123456');
  await expect(page.getByRole('heading', { name: 'Arjun Nair' })).toBeVisible();
  await expect(question).toBeHidden();
  expect(sandbox.requests.filter(({ line }) => line.includes('delist'))).toEqual([]);
});
