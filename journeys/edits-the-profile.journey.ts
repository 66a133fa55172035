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
  await page.getByRole('button', { name: 'Try again' }).click();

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

journey(
  'a message that is followed loses nothing that the agent has written',
  async ({ page, sandbox }) => {
    const [domain] = sandbox.world.settings.PORTAL_DOMAINS.split(',');
    /** As a press on a push message does. */
    const followMessage = () =>
      page.evaluate(
        (link) => {
          location.hash = link;
        },
        encodeURIComponent(`https://${domain}/lead-management`),
      );
    const leads = page.getByRole('tab', { name: 'Leads', selected: true });
    const field = page.getByPlaceholder('How do you help buyers and sellers?');
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    await signIn(page, sandbox);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Tools' }).click();
    await page.getByRole('button', { name: /Mei Lin/ }).click();
    await page.getByText('Edit profile').click();
    await press('Edit: About Mei Lin');
    await field.fill('I sell homes in the east.');

    await followMessage();
    await expect(page.getByText('Leave without saving?')).toBeVisible();
    await press('Cancel');
    await expect(field).toHaveValue('I sell homes in the east.');

    // A save that is on its way is in good hands, and its refusal is told wherever the agent is by then.
    sandbox.faults.order({ request: 'PATCH .*/agent-profile/update', hold: true, status: 500 });
    await press('Save');
    await followMessage();
    await expect(leads).toBeVisible();
    sandbox.faults.release();
    await expect(page.getByText('Your changes could not be saved')).toBeVisible();
    await press('Try again');
    await expect(page.getByText('Saved', { exact: true })).toBeVisible();
    expect(profilesOf(sandbox.world).get(1001)?.agent.aboutYou).toBe('I sell homes in the east.');
  },
);
