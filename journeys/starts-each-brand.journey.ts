import { expect, journey } from './journey';
import { signIn } from './signIn';

const shells = { sg: 'Deskora', my: 'Deskora', th: 'Deskora', orl: 'Orlenta' } as const;

for (const profile of ['sg', 'my', 'th', 'orl'] as const) {
  journey.describe(profile, () => {
    journey.use({ profile });

    journey('an agent who has signed in before finds the own app', async ({ page, sandbox }) => {
      await signIn(page, sandbox);
      await page.goto('/');

      await expect(page.getByText(shells[profile])).toBeVisible();
      await expect(page.getByText('Agent 1001')).toBeVisible();
    });
  });
}
