import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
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
