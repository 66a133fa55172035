import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent watches the market for a client, and follows up', async ({ page, sandbox }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await button(/Watchlists/).click();

  await button('Create watchlist').click();
  await page.getByRole('radio', { name: 'Sale' }).click();
  await button(/^Location/).click();
  await button('Search by MRT').click();
  await button('Circle Line').click();
  await page.getByRole('checkbox', { name: 'Stadium' }).click();
  await button('Apply').click();
  await button('Location Stadium').click();
  await button('Clear').click();
  await button('Apply').click();
  await button('Location Anywhere').click();
  await button('Search by district').click();
  await page.getByRole('checkbox', { name: /D16/ }).click();
  await button('Apply').click();
  await button(/^Next \(\d+ listings\)/).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Mrs Goh: near the sea');
  await button('Create watchlist').click();
  await page.getByRole('switch', { name: 'New listings' }).click();
  expect(await page.getByText(/^Your watchlist .*is ready$/).count()).toBe(1);
  await button('Done').click();
  await expect(button(/Mrs Goh/)).toBeVisible();

  await button(/Mrs Lim/).click();
  await button('Next').click();
  await button('Done').click();
  await button('Mass co-broke').click();
  await page.getByRole('checkbox').first().click();
  await button('Send to 1 agent').click();
  await expect(page.getByText(/^Contacted on/)).toBeVisible();

  await button('Manage watchlist').click();
  await button('Delete watchlist').click();
  await button('Yes').click();
  await expect(button(/Mrs Goh/)).toBeVisible();
  await expect(button(/Mrs Lim/)).toBeHidden();
});
