import { brokenSummariesOf } from '../sandbox/services/agent-insights/summaries';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'an agent learns what a unit is worth, though a summary breaks off',
  async ({ page, sandbox }) => {
    brokenSummariesOf(sandbox.world).left = 1;
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByText('Unit insights').click();
    await page.getByPlaceholder('Project, street or postal code').fill('marine parade');
    await page.getByRole('button', { name: /Parkway Crest/ }).click();
    for (const part of ['Block', 'Floor', 'Unit number']) {
      await page.getByRole('combobox', { name: part, exact: true }).click();
      // Pressed while the sheet still rises, the choice would slip from under the finger.
      await expect(page.getByRole('radio').first()).toBeInViewport({ ratio: 1 });
      await page.getByRole('radio').first().click();
      await expect(page.getByRole('radio')).toHaveCount(0);
    }
    await page.getByRole('button', { name: 'View unit insights' }).click();

    await expect(page.getByText(/^S\$\s\d+K - S\$\s/)).toBeVisible();
    const written = [/^The unit lies in/, /comparable sales/, /^It was last sold/, /^\d+ similar/];
    for (const point of written) await expect(page.getByText(point)).toBeVisible();
    const asked = sandbox.requests.filter(({ line }) => line.includes('ai-summary'));
    expect(asked).toHaveLength(written.length + 1);
    await expect(page.getByText('On the market')).toBeVisible();

    // What similar homes are let for
    await page.getByRole('radio', { name: 'Rent' }).click();
    await expect(page.getByText(/^S\$\s\d,\d{3}$/).first()).toBeVisible();
  },
);
