import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'an agent looks up what a unit and its project were sold for',
  async ({ page, sandbox }) => {
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByText('Unit insights').click();
    const search = page.getByPlaceholder('Project, street or postal code');
    await search.fill('marine parade');
    await page.getByRole('button', { name: /Parkway Crest/ }).click();

    for (const part of ['Block', 'Floor', 'Unit number']) {
      const field = page.getByRole('combobox', { name: part, exact: true });
      await field.click();
      await page.getByRole('radio').first().click();
      await expect(page.getByRole('radio')).toHaveCount(0);
    }
    await page.getByRole('button', { name: 'View unit insights' }).click();
    await expect(page.getByText(/^S\$\s[\d.,]+[KM]$/).first()).toBeVisible();

    await page.getByRole('button', { name: 'Back' }).last().click();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await page.getByRole('tab', { name: 'Project' }).click();
    await page.getByRole('button', { name: /Parkway Crest/ }).click();
    await page.getByRole('button', { name: 'See the trend' }).click();
    await page.getByRole('tab', { name: 'Volume' }).click();
    await expect(page.getByText(/^\d+ sqft$/).last()).toBeVisible();
    await expect(page.getByText('Transaction Volume', { exact: false })).toBeVisible();
  },
);
