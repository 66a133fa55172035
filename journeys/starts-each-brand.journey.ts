import { expect, journey } from './journey';

for (const profile of ['sg', 'my', 'th', 'orl'] as const) {
  journey.describe(profile, () => {
    journey.use({ profile });

    journey('the app starts', async ({ page }) => {
      await page.goto('/');

      await expect(page.getByText('Deskora')).toBeVisible();
    });
  });
}
