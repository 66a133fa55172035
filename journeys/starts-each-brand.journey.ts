import { expect, test } from './test';

for (const profile of ['sg', 'my', 'th', 'orl'] as const) {
  test.describe(profile, () => {
    test.use({ profile });

    test('the app starts', async ({ page }) => {
      await page.goto('/');

      await expect(page.getByText('Deskora')).toBeVisible();
    });
  });
}
