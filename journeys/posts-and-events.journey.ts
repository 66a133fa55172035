import { profilesOf } from '../sandbox/data/agentProfiles';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('an agent posts a floor plan and invites to a viewing', async ({ page, sandbox }) => {
  const profile = () => profilesOf(sandbox.world).get(1001);
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: /Mei Lin/ }).click();
  await page.getByText('Edit profile').click();

  await page.getByRole('button', { name: 'Add: Posts' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'PDF' }).click();
  const content = Buffer.from('%PDF-1.4 /Type /Page');
  await (await chooser).setFiles({ name: 'p.pdf', mimeType: 'application/pdf', buffer: content });
  await page.getByRole('textbox', { name: 'Title' }).fill('Floor plans of Parkway Crest');
  sandbox.faults.order({ request: 'POST /media/v0/original', status: 500 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Your changes could not be saved')).toBeVisible();
  expect(profile()?.posts).toHaveLength(1);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Floor plans of Parkway Crest')).toBeVisible();

  await page.getByRole('button', { name: 'Add: Events' }).click();
  await page.getByText('Open house').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Sunday viewing');
  await page.getByRole('textbox', { name: 'Place' }).fill('Parkway Crest, lobby');
  await page.getByRole('combobox', { name: 'Listing' }).click();
  await page
    .getByRole('button', { name: /Parkway Crest.*1 bed/ })
    .last()
    .click();
  const choose = async (field: string, choice: string) => {
    await page.getByRole('combobox', { name: field }).click();
    if (field === 'First day') await page.getByRole('button', { name: 'Next month' }).click();
    await page.getByText(choice, { exact: true }).last().click();
  };
  await choose('First day', '15');
  await choose('Begins at', '10:00 AM (SGT)');
  await choose('Last day', '15');
  await choose('Ends at', '11:30 AM (SGT)');
  await page.getByRole('button', { name: 'Save' }).click();

  await expect(page.getByText('Sunday viewing')).toBeVisible();
  expect(profile()?.events.at(-1)).toMatchObject({ startTime: '10:00:00', endTime: '11:30:00' });
});
