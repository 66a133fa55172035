import { profilesOf } from '../sandbox/data/agentProfiles';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent says something new about themselves', async ({ page, sandbox }) => {
  const saved = () => profilesOf(sandbox.world).get(1001)?.agent.aboutYou;
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: /Mei Lin/ }).click();
  sandbox.faults.order({ request: 'GET .*/agent-profile\\?', status: 500 });
  await page.getByText('Edit profile').click();
  await page.getByText('Retry').click();

  await page.getByRole('button', { name: 'Edit: About Mei Lin' }).click();
  const text = 'I sell homes in the east, and know every school there. '.repeat(5);
  await page.getByPlaceholder('How do you help buyers and sellers?').fill(text);
  sandbox.faults.order({ request: 'PATCH .*/agent-profile/update', status: 500 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Your changes could not be saved')).toBeVisible();
  expect(saved()).not.toBe(text);

  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Read more' }).click();

  await expect(page.getByText(text.trim())).toBeVisible();
  expect(saved()).toBe(text);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByText('Edit profile')).toBeVisible();
});
